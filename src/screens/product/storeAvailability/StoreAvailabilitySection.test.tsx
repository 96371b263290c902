import { knownProduct } from '@sandbox/data/catalog/products';
import { renderUi } from '@test/renderUi';
import { startApp } from '@test/sandbox';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import * as Location from 'expo-location';
import { StoreAvailabilitySection } from './StoreAvailabilitySection';

test('nobody is told to allow her location while the phone still looks for it', async () => {
  const read = jest.mocked(Location.getCurrentPositionAsync).mockReturnValueOnce(new Promise(() => {}));
  const product = knownProduct('serum', 'id');
  renderUi(
    <StoreAvailabilitySection detailProductData={product} combination={product.default_combination} />,
    { store: await startApp() },
  );
  await waitFor(() => expect(read).toHaveBeenCalled());
  fireEvent.press(screen.getByText('See all available store'));
  expect(screen.queryByText(/^Berikan akses lokasi/)).toBeNull();
});
