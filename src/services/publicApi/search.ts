import { API_KIVO_PUBLIC, API_SEARCH_KIVO } from '@/config/endpoints';
import { client } from '@/services/http/client';
import { repeatablePost } from '@/services/http/make';
import { read, withFilterText } from '@/services/http/read';
import type { ApiResponse, ListQuery } from '@/types/api';
import type {
  GlobalSearchCounts,
  GlobalSearchQuery,
  GlobalSearchResult,
  SearchHistoryClick,
  SearchHistoryEntry,
} from '@/types/search';
import { path } from '@/utils/address';

const GLOBAL_SEARCH = `${API_KIVO_PUBLIC}/global-search`;
const HISTORY = `${API_KIVO_PUBLIC}/search-history-keywords`;

const searchEverywhere = (query: GlobalSearchQuery) =>
  read<GlobalSearchResult>(GLOBAL_SEARCH, withFilterText(query));

export const search = {
  getGlobalSearchResult: searchEverywhere,
  getContentsAPICall: searchEverywhere,
  getUsersReviewAPICall: searchEverywhere,

  getGlobalSearchResultCount: (query: GlobalSearchQuery) =>
    read<GlobalSearchCounts>(`${GLOBAL_SEARCH}/count`, withFilterText(query)),

  getTrendingSearch: (query: ListQuery) => read<string[]>(`${API_SEARCH_KIVO}/trending`, query),

  getRecentlySearched: (query: ListQuery) => read<SearchHistoryEntry[]>(HISTORY, query),

  deleteRecenlySearched: (id: string) => client.delete<ApiResponse>(path`${HISTORY}/${id}`),

  clearAllRecentlySearched: () => client.delete<ApiResponse>(`${HISTORY}-clear`),

  registerSearchHistory: (click: SearchHistoryClick) =>
    repeatablePost(`${API_KIVO_PUBLIC}/search-history-clicks`, click),
};
