import { categoryNamed } from '@sandbox/data/catalog/categories';
import { knownProduct } from '@sandbox/data/catalog/products';
import { sandbox, startApp } from '@test/sandbox';

it('asks for the vouchers of a product, of its brand and of a category', async () => {
  const { productExtras, brand, category } = (await startApp()).shopStore;
  const serum = knownProduct('serum');
  const serums = categoryNamed('Serum')._id;
  await productExtras.getSpecialVoucherData({ productId: serum.id });
  await brand.fetchSpecialPromoData(serum.brand._id);
  await category.getListVoucherByCategory(serums);

  expect((await sandbox.requests('vouchers')).map(({ path, query }) => [path, query.sort])).toEqual([
    [`/api/cart/vouchers/products/${serum.id}`, '-created_at'],
    [`/api/cart/brand/${serum.brand._id}/vouchers`, '-created_at'],
    [`/api/cart/category/${serums}/vouchers`, '-created_at'],
  ]);
});
