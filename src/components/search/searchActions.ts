import { type AnalyticsSearchData, PARSE_SEARCH } from '@/analytics/analyticsHelpers/search';
import type { RootStore } from '@/stores/RootStore';
import { hasMatches } from './keywordRules';

/** Which suggestion started a search. */
export type SearchClick = Extract<keyof AnalyticsSearchData, `${string}_click`>;

export function postSearchEvent({ shopStore, trackingStore }: RootStore, click?: SearchClick) {
  const { searchKeyword: keyword, globalSearchResult: result } = shopStore.search;
  void trackingStore.events.postAnalyticSearch({
    source: shopStore.sourceRoute ?? 'ShopScreen',
    eventData: PARSE_SEARCH({
      keyword,
      search_result:
        hasMatches(result) || Boolean(result?.exact_product?.length || result?.exact_brand?.length),
      total_search_result: result?.['add-review_count'] ?? 0,
      ...(click && { [click]: true }),
    }),
  });
}

/** What goes with every suggestion fetch: the products of the brand that the keyword names, and a member's history. */
export function noteKeyword({ shopStore, authStore }: RootStore, keyword: string) {
  void shopStore.search.getExactBrandSearchData({ filter: { keyword } });
  if (authStore.user)
    void shopStore.searchHistory.registerSearchHistory({ entity_id: null, keyword, entity_type: 'product' });
}
