import { knownProduct } from '@sandbox/data/catalog/products';
import type { BannerLink } from '@/types/banner';
import { expect, test } from './support/test';

test('a tapped banner opens the page of its target, or not-found without a value', async ({
  app,
  page,
  sandbox,
}) => {
  const { slug, name, brand } = knownProduct('serum', 'id');
  const images = [{ url: `${sandbox.origin}/pictures/products/1001/0/1.svg` }];
  const careers = `${sandbox.origin}/web/shop/careers`;

  async function tap(more_info: BannerLink, url?: string) {
    const banner = { _id: 'ribbon', title: 'Ribbon', is_active_for_apps: true, images, more_info, url };
    await sandbox.recover();
    await sandbox.answer('/banners/all', { home: [], top_banners: [banner] });
    await app.launch('id');
    await page.getByRole('link', { name: 'Ribbon' }).click();
  }

  await tap({ page_type: 'show_product', value_type: slug });
  await app.expectRoute('ProductDetailScreen', { slug });
  await expect(app.text(name)).not.toHaveCount(0);

  await tap({ page_type: 'product_by_manufacturer', value_type: brand.slug, page_tab: 'product' });
  await app.expectRoute('BrandsScreen', { title: brand.name, tab: 'products' });

  await tap({ page_type: 'landing_page', value_type: 'campaign/glow-festival' });
  await app.expectRoute('CampaignScreen', { slug: 'glow-festival' });

  await tap({ page_type: 'show_product' });
  await app.expectRoute('NotFound404Screen');

  await tap({ page_type: 'yet_unknown' }, careers);
  await app.expectRoute('WebViewScreen', { url: careers });
});
