import { renderUi } from '@test/renderUi';
import { screen } from '@testing-library/react-native';
import { StoreLocation } from './StoreLocation';

// Whoever has allowed her location must not be told to allow it.
test.each([
  ['serviceOff', 'Enable your location service'],
  ['refused', 'Allow location service'],
] as const)('a position that is %s asks: %s', (status, title) => {
  const isBlocked = status === 'refused';
  renderUi(
    <StoreLocation
      location={{ isLocating: false, status, position: undefined, isBlocked, locate: async () => {} }}
    />,
  );
  expect(screen.getByRole('heading', { name: title })).toBeOnTheScreen();
});
