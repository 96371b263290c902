import { publicApiService } from '@/services/publicApi';
import { request, submit } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { FollowSuggestion } from '@/types/communityUser';
import type { FollowRelation } from '@/types/profile';
import type { Likes } from './Likes';

/** Whom to follow, and following from that rail, the likers list, a search or a profile. */
export class Follows {
  getWhosToFollowListLoading = false;
  getWhosToFollowListResponse: FollowSuggestion[] | null = null;
  loadingFollowUnfollowResponse = false;

  constructor(private readonly likes: Likes) {
    makeTopic(this);
  }

  getWhosToFollow() {
    return request(this, 'getWhosToFollowList', publicApiService.getWhosToFollow);
  }

  followUser(userId: string) {
    return this.relate(userId, 'following', publicApiService.followUser);
  }

  unfollowUser(userId: string) {
    return this.relate(userId, 'follow', publicApiService.unfollowUser);
  }

  private relate(userId: string, relation: FollowRelation, send: typeof publicApiService.followUser) {
    return submit(this, { loading: 'loadingFollowUnfollowResponse' }, () => send(userId), {
      onSuccess: () => {
        this.likes.updateLikeData(userId, relation);
        this.updateWhosToFollowList(userId, relation);
      },
    });
  }

  private updateWhosToFollowList(userId: string, has_relation: FollowRelation) {
    this.getWhosToFollowListResponse &&= this.getWhosToFollowListResponse.map((user) =>
      user._id === userId ? { ...user, has_relation } : user,
    );
  }
}
