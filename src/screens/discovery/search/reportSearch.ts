import { SEARCH_GA } from '@/analytics/analyticsHelpers/constants';
import { PARSE_SOURCE } from '@/analytics/analyticsHelpers/routes';
import { PARSE_SEARCH } from '@/analytics/analyticsHelpers/search';
import { analyticsLogger } from '@/analytics/analyticsLogger';
import type { SearchClick } from '@/components';
import type { RootStore } from '@/stores/RootStore';
import type { GlobalSearchResult } from '@/types/search';
import { matchOf } from './searchRules';

interface Search {
  keyword: string;
  result: GlobalSearchResult | null;
  /** The number of products found. The results page leaves out a zero; the live search sends it. */
  total?: number;
  click?: SearchClick;
}

export function reportSearch({ trackingStore }: RootStore, { keyword, result, total, click }: Search) {
  analyticsLogger.logEvent(SEARCH_GA, { keyword });
  void trackingStore.events.postAnalyticSearch({
    source: PARSE_SOURCE('ReviewScreen'),
    eventData: PARSE_SEARCH({
      keyword,
      search_result: matchOf(result) !== 'none',
      total_search_result: total,
      ...(click && { [click]: true }),
    }),
  });
}
