import { categoryNamed } from '@sandbox/data/catalog/categories';
import { sandbox, startApp } from '@test/sandbox';
import { Platform } from 'react-native';
import { catalogService } from '.';

const id = categoryNamed('Toner')._id;
const inCategory = `{"categories.id":"${id}"}`;
const onSale = `{"categories.id":"${id}","is_sale":true}`;
const page = { sort: '-review_stats.total_reviews', skip: '12', limit: '12' };
const { getListSearch } = catalogService;

it.each([
  ['count', () => getListSearch(id, 'count', 0, { is_sale: true }), '/search/count', { filter: onSale }],
  [
    'search',
    () => getListSearch(id, 'search', 12, { is_sale: true }),
    '/search',
    { filter: inCategory, ...page },
  ],
  [
    'filter',
    () => getListSearch(id, 'filter', 12, { is_sale: true }),
    '/search',
    { ...page, filter: onSale },
  ],
  ['filter without a category', () => getListSearch(undefined, 'filter', 12), '/search', page],
  ['none', () => getListSearch(id), '/search', { filter: inCategory }],
])("asks for a review category's products in the mode %s", async (_, ask, path, query) => {
  await ask();
  const [sent] = await sandbox.requests('/search');
  expect([sent?.path, Object.entries(sent?.query ?? {})]).toEqual([
    `/api/catalog${path}`,
    Object.entries(query),
  ]);
});

it("names the phone's system and the Vietnamese shop when it asks for concerns", async () => {
  await startApp('vn');
  await catalogService.getConcernList('hair_type', true);
  expect((await sandbox.requests('/tags'))[0]?.headers['vel-platform']).toBe(`tavrine-vn-${Platform.OS}`);
});
