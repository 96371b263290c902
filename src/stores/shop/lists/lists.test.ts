import { categoryNamed } from '@sandbox/data/catalog/categories';
import { sandbox, startApp } from '@test/sandbox';
import { when } from 'mobx';

const serums = categoryNamed('Serum');

it('pages a filtered, sorted list to its count and retries a page that failed', async () => {
  const { productList: list } = (await startApp()).shopStore;
  const query = {
    filter: { 'categories.id': serums._id, is_active_in_tavrine: true, 'user.skin_types.id': null },
    sort: 'default_combination.price_after_discount',
  };
  list.triggerBrandTabLoading();
  await list.getListProduct(query);
  expect(list.brandTabLoading).toBe(false);

  await sandbox.fail('skip=16', { times: 1 });
  await list.pages.loadMore();
  expect(list.getListProductResponse).toHaveLength(16);
  expect(list.getListProductError?.status).toBe(500);

  while (list.pages.hasMore) await list.pages.loadMore();
  const prices = list.pages.items.map(
    ({ default_combination }) => default_combination?.price_after_discount ?? 0,
  );
  await when(() => !list.pages.counting);
  expect(new Set(list.pages.items.map(({ id }) => id)).size).toBe(list.getCountProductResponse);
  expect(prices).toEqual([...prices].sort((a, b) => a - b));

  await sandbox.drop('/search');
  await list.getListProduct({});
  expect([list.getListProductResponse, list.getCountProductResponse]).toEqual([null, 0]);
});

it.each([
  ['id', 'hair_type', { hair: 3, skin: 0 }],
  ['id', 'skin_type', { hair: 0, skin: 6 }],
  ['id', 'skin_type_and_concern', { hair: 0, skin: 10 }],
  ['vn', 'hair_type', { hair: 3, skin: 4 }],
] as const)('keeps the concerns that the market %s shows for %s', async (market, group, expected) => {
  const { tags } = (await startApp(market)).shopStore;
  await tags.getConcernList(group, market === 'vn');

  const names = tags.getConcernListResponse?.map(({ name }) => name) ?? [];
  const hair = names.filter((name) => name.startsWith('Rambut')).length;
  expect({ hair, skin: names.length - hair }).toEqual(expected);
});
