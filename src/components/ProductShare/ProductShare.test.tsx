import { knownProduct } from '@sandbox/data/catalog/products';
import { render, screen } from '@testing-library/react-native';
import { ProductShare } from './ProductShare';

test.each([
  ['with its rating', 4.64, ['4.6 / 5']],
  // They would be praise that nobody gave, or the worst mark.
  ['without stars while nobody has rated it', undefined, []],
])('a product is shared %s', (_, average_rating, stars) => {
  render(<ProductShare data={{ ...knownProduct('serum'), review_stats: { average_rating } }} />);
  expect(screen.queryAllByLabelText(/ \/ 5$/).map((row) => row.props['aria-label'])).toEqual(stars);
});
