import { brandNamed } from '@sandbox/data/catalog/brands';
import { ACCOUNTS, sandbox, startApp } from '@test/sandbox';
import { when } from 'mobx';
import type { GlobalSearchQuery } from '@/types/search';

const query = (keyword: string, more = {}): GlobalSearchQuery => ({
  filter: { keyword, types: ['add-review', 'brand'], is_old_request: true, is_old_response: false, ...more },
  limit: 16,
  sort: '-is_active_in_tavrine -total_orders',
});

describe('the global search', () => {
  it('lengthens only the products with a further page, without repeats', async () => {
    const { search } = (await startApp()).shopStore;
    const asked = query('Fenn & Willa', { types: ['category', 'brand', 'add-review'] });
    await search.fetchGlobalSearchSuggestions(asked);
    const first = search.globalSearchResult;
    expect(first?.exact_brand).toMatchObject([{ name: 'Fenn & Willa' }]);
    await when(() => !search.answer.pages.counting);
    expect(search.globalSearchResultCount).toEqual([{ 'add-review': first?.['add-review_count'] }]);

    await sandbox.answer('skip=16', {
      'add-review': [first?.['add-review']?.[0], { _id: 'new' }],
      brand: [],
    });
    await search.fetchGlobalSearchSuggestions(asked, true);
    expect(search.globalSearchResult?.['add-review']).toHaveLength(17);
    expect(search.globalSearchResult?.brand).toEqual(first?.brand);
    const [further] = await sandbox.requests('skip=16');
    expect(JSON.parse(further?.query.filter ?? '')).toEqual(query('Fenn & Willa').filter);
  });

  it('lets the newest keyword win, and shows its result under no other keyword or filter', async () => {
    const { search } = (await startApp()).shopStore;
    await sandbox.hold('toner');
    const slow = search.fetchGlobalSearchSuggestions(query('toner'));
    await sandbox.received('toner');
    await search.fetchGlobalSearchSuggestions(query('lipstik'));
    await sandbox.release();
    await slow;
    expect(search.globalSearchResult?.exact_product).toBeUndefined();

    await sandbox.fail('/global-search');
    const sorting = search.fetchGlobalSearchSuggestions(
      { ...query('lipstik'), sort: 'cheapest' },
      false,
      true,
    );
    expect([search.isSortLoading, search.globalSearchResultLoading]).toEqual([true, false]);
    await sorting;
    expect(search.globalSearchResult?.['add-review']?.[0]?.name).toBe('Velours Signature Lipstick');
    expect([search.isSortLoading, search.globalSearchResultError?.status]).toEqual([false, 500]);
    for (const other of [query('lipstik', { sale: true }), query('toner')]) {
      await search.fetchGlobalSearchSuggestions(other, false, true);
      expect(search.globalSearchResult).toBeNull();
    }
  });
});

it('changes the search history only when the back end has', async () => {
  const { searchHistory: history } = (await startApp(ACCOUNTS.sari)).shopStore;
  const keywords = () => history.recentlySearched?.map(({ keyword }) => keyword);
  await history.registerSearchHistory({ entity_id: null, keyword: 'toner', entity_type: 'product' });
  await history.deleteRecenlySearched(history.recentlySearched?.[1]?._id ?? '');
  await sandbox.fail('-clear', { times: 1 });
  await history.clearAllRecentlySearched();
  expect(keywords()).toEqual(['toner', 'lumivra', 'face mist']);

  await history.clearAllRecentlySearched();
  expect(keywords()).toEqual([]);
});

it("pages the new arrivals by five and the collection editor's search by twenty", async () => {
  const { productSearch } = (await startApp()).shopStore;
  await productSearch.getSearchCatalogListData({ filter: { just_arrived: true } });
  await productSearch.getSearchProductResult({ filter: { is_old_response: true, keyword: 'cream' } });
  await Promise.all([productSearch.catalogPages.loadMore(), productSearch.editorPages.loadMore()]);

  expect(productSearch.getSearchCatalogListResponse?.map(({ is_new }) => is_new)).toEqual(
    Array(10).fill(true),
  );
  expect(productSearch.searchProductResult).toHaveLength(40);
  await when(() => !productSearch.searchProductResultLoading);
  expect(productSearch.searchProductResultCount).toBeGreaterThan(40);
});

describe('the search inside a page', () => {
  const inBrand = {
    search: brandNamed('Lumivra').slug,
    limit: 16,
    skip: 0,
    filter: { 'combinations.0.price': { $gt: 0 } },
  };

  it('keeps its products and offset when a further page fails, but none of another keyword', async () => {
    const { search, localSearch } = (await startApp()).shopStore;
    search.updateSearchKeyword('lumivra');
    await localSearch.getLocalSearchResult('brand', inBrand);
    await when(() => !localSearch.pages.counting);
    expect(localSearch.localSearchResultCount).toBeGreaterThan(32);

    await sandbox.drop('skip=16', { times: 1 });
    await localSearch.getLocalSearchResult('brand', { fetchMore: true });
    expect(localSearch.localSearchResult).toHaveLength(16);
    await localSearch.getLocalSearchResult('brand', { fetchMore: true });
    expect(new Set(localSearch.localSearchResult?.map(({ id }) => id)).size).toBe(32);

    search.updateSearchKeyword('50/50 #1?');
    await sandbox.fail('/keyword/50%2F50%20%231%3F');
    await localSearch.getLocalSearchResult('brand', inBrand);
    expect([localSearch.localSearchResult, localSearch.pages.error?.status]).toEqual([null, 500]);
  });

  it('asks a page without options for everything at once', async () => {
    const { search, localSearch } = (await startApp()).shopStore;
    search.updateSearchKeyword('serum');
    await localSearch.getLocalSearchResult('best-seller');

    expect(localSearch.localSearchResult?.[0]?.name).toBe('Dew Drop Radiance Serum');
    expect(localSearch.pages.hasMore).toBe(false);
    expect((await sandbox.requests('/search-entity'))[0]?.query).toEqual({});
  });

  it("joins an older campaign's sections, and suggests from its last product section when they are empty", async () => {
    const { search, localSearch } = (await startApp()).shopStore;
    const inCampaign = () =>
      localSearch.getLocalSearchResult('promotion', { search: 'campaignv1', slug: 'payday' });
    search.updateSearchKeyword('mask');
    await sandbox.answer('/search-entity', {
      sections: [{ product: [{ id: 1 }] }, {}, { product: [{ id: 2 }] }],
    });
    await inCampaign();
    expect(localSearch.localSearchResult).toEqual([{ id: 1 }, { id: 2 }]);

    const sections = [
      { type: 'product', title: 'A' },
      { type: 'product', title: 'B/C' },
      { type: 'banner', title: 'D' },
    ];
    await sandbox.answer('/search-entity', { sections });
    await sandbox.answer('/promotions/payday/section/B%2FC/products', [{ id: 3 }]);
    await inCampaign();
    await when(() => !localSearch.loadingCampaignSuggestion);
    expect([localSearch.localSearchResult, localSearch.localSearchSuggestionResult]).toEqual([
      [],
      [{ id: 3 }],
    ]);
  });
});
