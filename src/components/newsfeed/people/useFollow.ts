import { useOptimisticToggle } from '@/hooks/useOptimisticToggle';
import type { UserId } from '@/stores/profile/community/Follows';
import { useStores } from '@/stores/useStores';
import type { FollowRelation } from '@/types/profile';

/** For an observer: whether the user follows a member, whose record says `listed`, and the flip of that. */
export function useFollow(userId: UserId, listed?: FollowRelation) {
  const { follows } = useStores().profileStore;
  const { isOn, toggle } = useOptimisticToggle({ id: userId, value: follows.isFollowing(userId, listed) });

  return {
    isFollowing: isOn,
    toggle: () => toggle((follow) => (follow ? follows.followUser(userId) : follows.unfollowUser(userId))),
  };
}
