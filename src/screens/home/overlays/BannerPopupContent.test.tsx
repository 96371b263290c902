import { renderUi } from '@test/renderUi';
import { fireEvent, screen } from '@testing-library/react-native';
import { BannerPopupContent } from './BannerPopupContent';

// Its page loads for itself and says what went wrong. Waiting for it here kept her up to half a minute.
test('the page of a brand opens with the press', () => {
  const more_info = { page_type: 'product_by_manufacturer', value_type: 'lumivra' };
  const { currentRoute } = renderUi(
    <BannerPopupContent
      item={{ _id: 'popup', title: 'Lumivra', more_info }}
      index={0}
      activeIndex={0}
      onClose={jest.fn()}
    />,
    { routes: ['BrandsScreen'] },
  );
  fireEvent.press(screen.getByRole('link', { name: 'Lumivra' }));
  expect(currentRoute()?.name).toBe('BrandsScreen');
});
