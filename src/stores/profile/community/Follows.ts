import { publicApiService } from '@/services/publicApi';
import { Pager } from '@/stores/core/Pager';
import { submit } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure } from '@/types/api';
import type { ListedUser } from '@/types/communityUser';
import type { FollowRelation } from '@/types/profile';

type UserId = string | number;

const userPager = (list: 'getListFollowing' | 'getListFollower') =>
  new Pager<ListedUser, UserId>({
    fetchPage: (userId, { limit, skip }) => publicApiService[list](userId, { limit, skip }),
    limit: 10,
  });

/** Each button flips itself at once. The lists take the new relation with the answer, for rows that are recycled. */
export class Follows {
  readonly following = userPager('getListFollowing');
  readonly followers = userPager('getListFollower');
  /** The length of the list that is about to be opened. */
  followFollowingCountData = 0;
  followUserLoading = false;
  followUserError: ApiFailure | null = null;
  unfollowUserLoading = false;
  unfollowUserError: ApiFailure | null = null;
  bulkFollowLoading = false;
  bulkFollowError: ApiFailure | null = null;

  constructor() {
    makeTopic(this);
  }

  get getListFollowingResponse() {
    return this.following.loadedItems;
  }

  get getListFollowerResponse() {
    return this.followers.loadedItems;
  }

  getListFollowing(userId: UserId) {
    return this.following.load(userId);
  }

  getListFollower(userId: UserId) {
    return this.followers.load(userId);
  }

  setFollowFollowingCount(count: number) {
    this.followFollowingCountData = count;
  }

  followUser(userId: UserId) {
    return submit(this, 'followUser', () => publicApiService.followUser(userId), {
      onSuccess: () => this.relate(userId, 'following'),
    });
  }

  unfollowUser(userId: UserId) {
    return submit(this, 'unfollowUser', () => publicApiService.unfollowUser(userId), {
      onSuccess: () => this.relate(userId, 'follow'),
    });
  }

  bulkFollow(members: { ids: { _id: string }[] }) {
    return submit(this, 'bulkFollow', () => publicApiService.bulkFollow(members));
  }

  private relate(userId: UserId, has_relation: FollowRelation) {
    for (const pager of [this.following, this.followers])
      pager.update((user) => (user.id === userId ? { ...user, has_relation } : user));
  }
}
