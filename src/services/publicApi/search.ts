import { API_KIVO_PUBLIC, API_SEARCH_KIVO } from '@/config/endpoints';
import { client } from '@/services/http/client';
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

const withFilterText = (query: GlobalSearchQuery) => ({
  params: { ...query, filter: JSON.stringify(query.filter) },
});

const searchEverywhere = (query: GlobalSearchQuery) =>
  client.get<ApiResponse<GlobalSearchResult>>(GLOBAL_SEARCH, withFilterText(query));

export const search = {
  getGlobalSearchResult: searchEverywhere,
  getContentsAPICall: searchEverywhere,
  getUsersReviewAPICall: searchEverywhere,

  getGlobalSearchResultCount: (query: GlobalSearchQuery) =>
    client.get<ApiResponse<GlobalSearchCounts>>(`${GLOBAL_SEARCH}/count`, withFilterText(query)),

  getTrendingSearch: (query: ListQuery) =>
    client.get<ApiResponse<string[]>>(`${API_SEARCH_KIVO}/trending`, { params: query }),

  getRecentlySearched: (query: ListQuery) =>
    client.get<ApiResponse<SearchHistoryEntry[]>>(HISTORY, { params: query }),

  deleteRecenlySearched: (id: string) => client.delete<ApiResponse>(path`${HISTORY}/${id}`),

  clearAllRecentlySearched: () => client.delete<ApiResponse>(`${HISTORY}-clear`),

  registerSearchHistory: (click: SearchHistoryClick) =>
    client.post<ApiResponse>(`${API_KIVO_PUBLIC}/search-history-clicks`, click),
};
