import { knownProduct } from '@sandbox/data/catalog/products';
import { renderUi } from '@test/renderUi';
import { ACCOUNTS, sandbox, startApp } from '@test/sandbox';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { svgIcons } from '@/assets';
import { hideToast } from '@/utils/toast';
import { TileHeart } from './TileHeart';

test("a tile's heart takes off the shade that is on the wishlist, though it is not the default one", async () => {
  const product = knownProduct('shades', 'id');
  const wished = product.combinations.at(-1);
  const combinations = product.combinations.map((shade) => ({ ...shade, is_wishlist: shade === wished }));
  await sandbox.answer('/users/me/wishlists', { is_wishlisted: false });
  renderUi(<TileHeart product={{ ...product, combinations }} emptyIcon={svgIcons.LIKE_LOVE_ICON} />, {
    store: await startApp(ACCOUNTS.sari),
  });

  fireEvent.press(screen.getByRole('checkbox', { checked: true }));
  await screen.findByText('Success remove from wishlist');
  expect(await sandbox.requests('/users/me/wishlists')).toMatchObject([
    { body: { product_combination_id: wished?._id } },
  ]);
  act(hideToast);
});
