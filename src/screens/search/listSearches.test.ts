import { brandNamed } from '@sandbox/data/catalog/brands';
import { sandbox, startApp } from '@test/sandbox';
import { when } from 'mobx';
import { LIST_SEARCHES } from './listSearches';

test("a brand's search is counted, offers nearest products, and survives a failed second page", async () => {
  const { shopStore } = await startApp();
  const { localSearch, search, brand } = shopStore;
  await brand.fetchBrandDetailsData(brandNamed('Lumivra').slug);
  search.updateSearchKeyword('lumivra');

  LIST_SEARCHES.BrandsScreen?.(shopStore).run(localSearch);
  await when(
    () =>
      localSearch.pages.loaded &&
      localSearch.localSearchResultCount > 0 &&
      localSearch.localSearchSuggestionResult !== null,
  );
  expect(localSearch.localSearchSuggestionResult).toHaveLength(4);

  await sandbox.fail('skip=16', { times: 1 });
  await localSearch.pages.loadMore();
  expect(localSearch.pages.items).toHaveLength(16);
  await localSearch.pages.loadMore();
  expect(localSearch.pages.items).toHaveLength(Math.min(32, localSearch.localSearchResultCount));
});
