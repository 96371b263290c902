import { renderUi } from '@test/renderUi';
import { fireEvent, screen } from '@testing-library/react-native';
import type { ProductReview } from '@/types/review';
import { ReviewCard } from './ReviewCard';

const product = { id: 7, name: 'Dew Serum', slug: 'dew-serum', is_active_in_tavrine: true };
const review: ProductReview = {
  _id: 'a',
  product,
  owner: { id: 'u', name: 'Ayu' },
  average_rating: 4,
  star_texture: 4.7,
};

test.each([
  ['expertReview', {}, 'ProductDetailScreen'],
  ['recentlyReview', { classification: 'egift' }, 'DetailProductReviewScreen'],
  ['expertReview', { is_active_in_tavrine: false }, 'DetailProductReviewScreen'],
  [undefined, {}, 'DetailProductReviewScreen'],
] as const)('the product of a card of type %s with %j opens %s', (type, traits, route) => {
  const data = { ...review, product: { ...product, ...traits } };
  const { currentRoute } = renderUi(<ReviewCard data={data} type={type} />, {
    routes: ['ProductDetailScreen', 'DetailProductReviewScreen'],
  });
  fireEvent.press(screen.getByText('Dew Serum'));
  expect(currentRoute()?.name).toBe(route);
});

test('a recycled card starts closed and names its own variant', () => {
  const inShade = (_id: string, name: string) => ({
    ...review,
    _id,
    product: { ...product, combination: { attribute: { shade: { id: name, name } } } },
  });
  renderUi(<ReviewCard data={inShade('a', 'Rose')} />);
  fireEvent.press(screen.getByText('4.0'));
  expect(screen.getByText('4/5')).toBeOnTheScreen();

  screen.rerender(<ReviewCard data={inShade('b', 'Coral')} />);
  expect(screen.queryByText('4/5')).toBeNull();
  expect(screen.getByText('Coral')).toBeOnTheScreen();
});
