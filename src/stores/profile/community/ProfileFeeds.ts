import { publicApiService } from '@/services/publicApi';
import { Pager } from '@/stores/core/Pager';
import { request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure } from '@/types/api';
import type { NewsfeedPost, PostCount, PostType } from '@/types/newsfeed';

interface FeedQuery {
  userId: string | number;
  types: PostType[];
}

const feedPager = () =>
  new Pager<NewsfeedPost, FeedQuery>({
    fetchPage: ({ userId, types }, { limit, skip }) => {
      const filter = { object_type: { $in: types }, is_not_product_detail: true };
      return publicApiService.getFeedByUserID({ filter, sort: '-created_at', limit, skip }, userId);
    },
    limit: 5,
  });

/** The posts on the own profile page and, apart from them, on another user's. */
export class ProfileFeeds {
  readonly own = feedPager();
  readonly other = feedPager();
  getUserFeedCountLoading = false;
  getUserFeedCountResponse: PostCount[] | null = null;
  getUserFeedCountError: ApiFailure | null = null;
  getOtherUserFeedCountLoading = false;
  getOtherUserFeedCountResponse: PostCount[] | null = null;
  getOtherUserFeedCountError: ApiFailure | null = null;

  constructor() {
    makeTopic(this);
  }

  get getNonExpertFeedDataResponse() {
    return this.own.loadedItems;
  }

  get getOtherNonExpertFeedDataResponse() {
    return this.other.loadedItems;
  }

  getNonExpertFeedData(isOwn: boolean, query: FeedQuery) {
    return (isOwn ? this.own : this.other).load(query);
  }

  getUserFeedCount(isOwn: boolean, userId: string | number) {
    const count = () => publicApiService.getFeedCount(userId);
    return request(this, isOwn ? 'getUserFeedCount' : 'getOtherUserFeedCount', count, { about: userId });
  }
}
