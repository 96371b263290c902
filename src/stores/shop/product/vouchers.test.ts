import { categoryNamed } from '@sandbox/data/catalog/categories';
import { knownProduct } from '@sandbox/data/catalog/products';
import { startApp } from '@test/sandbox';

it('shows a guest the vouchers of a product, its brand and its category', async () => {
  const { productExtras, brand, category } = (await startApp()).shopStore;
  const serum = knownProduct('serum');
  await Promise.all([
    productExtras.getSpecialVoucherData({ productId: serum.id }),
    brand.fetchSpecialPromoData(serum.brand._id),
    category.getListVoucherByCategory(categoryNamed('Serum')._id),
  ]);

  for (const vouchers of [
    productExtras.getSpecialVoucherResponse,
    brand.specialPromoData,
    category.getListVoucherByCategoryResponse,
  ]) {
    expect(vouchers?.[0]?.code).toBeTruthy();
  }
});
