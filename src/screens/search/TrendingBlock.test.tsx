import { brandNamed } from '@sandbox/data/catalog/brands';
import { renderUi } from '@test/renderUi';
import { screen } from '@testing-library/react-native';
import { TrendingBlock } from './TrendingBlock';

test('trending brands without products do not say that nothing was found, as nothing was searched', () => {
  const trending = { brands: [brandNamed('Lumivra')], products: [] };
  renderUi(<TrendingBlock isSearchInitial suggestions={{ trending }} />);
  expect(screen.getAllByRole('link')).toHaveLength(1);
  expect(screen.queryByText('Sorry dear, no result found')).toBeNull();
});
