import { publicApiService } from '@/services/publicApi';
import { Pager } from '@/stores/core/Pager';
import { request, submit } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure } from '@/types/api';
import type { FollowSuggestion, ListedUser } from '@/types/communityUser';
import type { FollowRelation } from '@/types/profile';
import { showFailure } from '@/utils/toast';

export type UserId = string | number;

const userPager = (list: 'getListFollowing' | 'getListFollower', total?: number) =>
  new Pager<ListedUser, UserId>({
    fetchPage: (userId, { limit, skip }) => publicApiService[list](userId, { limit, skip }),
    select: (users) => ({ items: users ?? [], total }),
    limit: 10,
    keyOf: (user) => user._id ?? user,
  });

/** A member's followers, and whom she follows. */
export class FollowLists {
  readonly following;
  readonly followers;

  /** `total` is the length of the one that is shown, where the profile tells it. */
  constructor(total?: number) {
    this.following = userPager('getListFollowing', total);
    this.followers = userPager('getListFollower', total);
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
}

/** Whom the user follows, and who is suggested to her. */
export class Follows {
  /** What the user has changed since signing in, by user id. It outranks the relations on records loaded before. */
  relations: Partial<Record<UserId, FollowRelation>> = {};

  getWhosToFollowListLoading = false;
  getWhosToFollowListResponse: FollowSuggestion[] | null = null;
  followUserLoading = false;
  followUserError: ApiFailure | null = null;
  unfollowUserLoading = false;
  unfollowUserError: ApiFailure | null = null;
  bulkFollowLoading = false;
  bulkFollowError: ApiFailure | null = null;

  constructor(private readonly lists: () => FollowLists) {
    makeTopic(this);
  }

  get loadingFollowUnfollowResponse() {
    return this.followUserLoading || this.unfollowUserLoading;
  }

  /** `listed` is the relation on the member's record. */
  isFollowing(userId: UserId, listed?: FollowRelation) {
    const relation = this.relations[userId] ?? listed;
    return relation === 'following' || relation === 'friend';
  }

  getWhosToFollow() {
    return request(this, 'getWhosToFollowList', publicApiService.getWhosToFollow);
  }

  followUser(userId: UserId) {
    return submit(this, 'followUser', () => publicApiService.followUser(userId), {
      onSuccess: () => this.relate([{ id: userId }], 'following'),
    });
  }

  unfollowUser(userId: UserId) {
    return submit(this, 'unfollowUser', () => publicApiService.unfollowUser(userId), {
      onSuccess: () => {
        this.relate([{ id: userId }], 'follow');
        // Her own list has moved up by one. In anybody else's, the row that now comes twice is kept once.
        const { following } = this.lists();
        following.skip = Math.max(0, following.skip - 1);
      },
    });
  }

  bulkFollow(members: { ids: { _id: string }[] }) {
    return submit(this, 'bulkFollow', () => publicApiService.bulkFollow(members), { onFailure: showFailure });
  }

  relate(members: { id: UserId }[], relation: FollowRelation) {
    const changed = members.map(({ id }) => [id, relation]);
    this.relations = { ...this.relations, ...Object.fromEntries(changed) };
  }
}
