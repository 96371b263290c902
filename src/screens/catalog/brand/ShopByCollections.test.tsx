import { renderUi } from '@test/renderUi';
import { fireEvent, screen } from '@testing-library/react-native';
import { RootStore } from '@/stores/RootStore';
import { ShopBrandPage } from '@/stores/shop/brand/ShopBrandPage';
import { OpenBrand } from './OpenBrand';
import { ShopByCollections } from './ShopByCollections';

// A collection is often a landing page, and a tile that opens nothing looks broken.
test('a collection leads to whichever page it names', () => {
  const store = new RootStore();
  const brand = new ShopBrandPage(store);
  const more_info = { page_type: 'landing_page', value_type: 'campaign/glow-festival' };
  brand.brandPageBannerData = [
    { _id: 'extra', banners: [{ banner_type: 'shop_by_collection', title: 'Glow Festival', more_info }] },
  ];
  const { currentRoute } = renderUi(
    <OpenBrand value={brand}>
      <ShopByCollections />
    </OpenBrand>,
    { store, routes: ['CampaignScreen'] },
  );
  fireEvent.press(screen.getByRole('link', { name: 'Glow Festival' }));
  expect(currentRoute()).toMatchObject({ name: 'CampaignScreen', params: { slug: 'glow-festival' } });
});
