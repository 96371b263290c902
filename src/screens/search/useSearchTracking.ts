import { useEffect, useRef } from 'react';
import { SEARCH_GA } from '@/analytics/analyticsHelpers/constants';
import { analyticsLogger } from '@/analytics/analyticsLogger';
import { postSearchEvent } from '@/components/search/searchActions';
import type { Search } from '@/stores/shop/search/Search';
import { useStores } from '@/stores/useStores';

/** Tracks the search once for each opening, as soon as an answer is held. */
export function useSearchTracking(search: Search) {
  const root = useStores();
  const isTracked = useRef(false);
  const isAnswered = search.globalSearchResult !== null && !search.globalSearchResultLoading;

  useEffect(() => {
    if (!isAnswered || isTracked.current) return;
    isTracked.current = true;
    analyticsLogger.logEvent(SEARCH_GA, { keyword: search.searchKeyword });
    postSearchEvent(root);
  }, [isAnswered, root, search]);
}
