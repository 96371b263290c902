/*
 * Serves trending keywords and keeps each member's past searches. The handlers share the
 * pastSearches table, where every entry carries a memberId, and the changing ones work on the
 * signed-in member's entries alone.
 */
import type { SearchHistoryClick } from '@/types/search';
import { pastSearches, TRENDING_KEYWORDS } from '../../data/catalog/activity';
import { refuse } from '../../kit/answers';
import type { Routes } from '../../kit/call';
import { paged } from '../../kit/list';
import { newId } from '../../kit/random';

export const routes: Routes = {
  'GET /search/trending': (call) => paged(TRENDING_KEYWORDS, call),

  'GET /search-history-keywords': (call) =>
    paged(pastSearches.where(({ memberId }) => memberId === call.viewer?._id).reverse(), call),

  'POST /search-history-clicks': (call) => {
    const memberId = call.member._id;
    // A missing or empty keyword ends the request here, before anything is removed.
    const keyword = call.body<SearchHistoryClick>().keyword || refuse(400, 'KEYWORD_REQUIRED');
    // Dropping the same keyword first avoids a duplicate, and adding it anew moves it to the front
    // of the reversed list.
    pastSearches.remove((entry) => entry.memberId === memberId && entry.keyword === keyword);
    return pastSearches.add({ _id: newId(), memberId, keyword });
  },

  'DELETE /search-history-keywords/:id': (call) => {
    const memberId = call.member._id;
    // Both conditions must hold, so another member's entry id removes nothing.
    pastSearches.remove((entry) => entry.memberId === memberId && entry._id === call.param('id'));
  },

  'DELETE /search-history-keywords-clear': (call) => {
    const memberId = call.member._id;
    pastSearches.remove((entry) => entry.memberId === memberId);
  },
};
