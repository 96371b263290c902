import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { SEARCH_GA } from '@/analytics/analyticsHelpers/constants';
import { analyticsLogger } from '@/analytics/analyticsLogger';
import { facebookSearch } from '@/analytics/facebookEvents/browsing';
import { insiderSearchEvent } from '@/analytics/insiderTracking/browsing';
import { isLongKeyword, PAUSE_MS, suggestionQuery } from '@/components/search/keywordRules';
import { noteKeyword, postSearchEvent, type SearchClick } from '@/components/search/searchActions';
import { useFirstShow } from '@/hooks/useFirstShow';
import { usePause } from '@/hooks/usePause';
import { useStores } from '@/stores/useStores';

export function useGlobalSearch() {
  const root = useStores();
  const { search, searchHistory, banners } = root.shopStore;
  const navigation = useNavigation();
  const pause = usePause(PAUSE_MS);
  const isLong = isLongKeyword(search.searchKeyword);
  const showsHistory = Boolean(root.authStore.user) && !isLong;

  useFirstShow(() => {
    void search.getTrendingSearch();
    void banners.getAllBannerData();
    search.updateSearchKeyword('');
    void search.fetchTrendingSearchSuggestion();
  });

  useEffect(() => {
    if (showsHistory) void searchHistory.getRecentlySearched();
  }, [showsHistory, searchHistory]);

  function getSearchResult(keyword: string) {
    if (!isLongKeyword(keyword)) return;
    // Under the result page these five suggestions would replace its results.
    if (navigation.isFocused() && keyword === search.searchKeyword) {
      void search.fetchGlobalSearchSuggestions(suggestionQuery(keyword, 5, { is_global_search: true }));
    }
    noteKeyword(root, keyword);
  }

  function type(keyword: string) {
    search.updateSearchKeyword(keyword);
    pause.start(() => getSearchResult(keyword));
  }

  function handleTrackerSearch(click?: SearchClick) {
    const keyword = search.searchKeyword;
    postSearchEvent(root, click);
    analyticsLogger.logEvent(SEARCH_GA, { keyword });
    insiderSearchEvent(keyword);
    facebookSearch(keyword, Boolean(search.globalSearchResult?.['add-review']?.length));
  }

  function navigateToSearchResult(click?: SearchClick) {
    handleTrackerSearch(click);
    navigation.navigate('SearchResultScreen');
  }

  function handleSearch(keyword: string, click: SearchClick) {
    type(keyword);
    navigateToSearchResult(click);
  }

  return {
    isLong,
    history: showsHistory ? searchHistory.recentlySearched : null,
    type,
    handleTrackerSearch,
    navigateToSearchResult,
    handleSearch,
  };
}
