import { API_SEARCH_KIVO, API_USER_KIVO, API_USERS } from '@/config/endpoints';
import { repeatablePost } from '@/services/http/make';
import { read } from '@/services/http/read';
import type { ListQuery } from '@/types/api';
import type { FollowSuggestion, ListedUser } from '@/types/communityUser';
import { path } from '@/utils/address';

type UserId = string | number;

export const follows = {
  followUser: (userId: UserId) => repeatablePost(path`${API_USER_KIVO}/${userId}/follow`),

  unfollowUser: (userId: UserId) => repeatablePost(path`${API_USER_KIVO}/${userId}/unfollow`),

  bulkFollow: (body: { ids: { _id: string }[] }) => repeatablePost(`${API_USER_KIVO}/follow`, body),

  getListFollower: (userId: UserId, query: ListQuery) =>
    read<ListedUser[]>(path`${API_USER_KIVO}/${userId}/follower`, query),

  getListFollowing: (userId: UserId, query: ListQuery) =>
    read<ListedUser[]>(path`${API_USER_KIVO}/${userId}/followee`, query),

  getWhosToFollow: () =>
    read<FollowSuggestion[]>(`${API_USERS}/random`, {
      filter: { total_add_reviews: { $gte: 300 } },
      fields: '_id image user_name name total_add_reviews has_relation',
      limit: 5,
      sort: '-total_add_reviews',
    }),

  searchUser: (query: { keyword: string; skip: number; limit: number }) =>
    read<ListedUser[]>(API_SEARCH_KIVO, query),
};
