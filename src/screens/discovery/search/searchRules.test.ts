import { knownProduct } from '@sandbox/data/catalog/products';
import type { GlobalSearchResult } from '@/types/search';
import { brandsFoundTitle, isContentExact, matchOf } from './searchRules';

const products = [knownProduct('serum', 'id')];
const brand = [{ name: 'Lumera' }];

test.each<[GlobalSearchResult | null, string]>([
  [null, 'none'],
  [{ 'add-review': products, brand: [] }, 'none'],
  [{ 'add-review': products, brand }, 'close'],
  [{ 'add-review': [], brand, exact_brand: brand }, 'exact'],
  [{ 'add-review': products, exact_product: products }, 'exact'],
])('answer %# is matched as it should be', (result, match) => expect(matchOf(result)).toBe(match));

test.each<[GlobalSearchResult | null, boolean | undefined]>([
  [null, undefined],
  [{ exact_article: false }, undefined],
  [{ exact_article: false, exact_video: false }, false],
  [{ exact_article: true }, true],
  [{ exact_video: [{ _id: 'a' }] }, true],
])('the exactness of contents %j is %s', (result, exact) => expect(isContentExact(result)).toBe(exact));

test('brands that were not named are called similar', () => {
  expect(brandsFoundTitle({ brand, exact_brand: brand })).toBe('1 brands found');
  expect(brandsFoundTitle({ brand })).toBe('1 similiar brands found');
});
