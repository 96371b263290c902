import { ALL_POSTS } from '@/components/userPosts/feedTypes';
import { useHeldRecord } from '@/hooks/useHeldRecord';
import { useStores } from '@/stores/useStores';
import type { UserProfile } from '@/types/profile';

const isWhole = (record: Partial<UserProfile> | null): record is UserProfile => Boolean(record?._id);

/** The route's user, once the store holds that user's record and lists; stacked profiles share them. */
export function useUserProfile(userName: string) {
  const { authStore, profileStore } = useStores();
  const { otherProfile, collections, feeds, reviews } = profileStore;

  async function load() {
    const outcome = await otherProfile.getUserProfile(userName);
    if (outcome.status !== 'fulfilled' || !isWhole(outcome.data)) return;
    const { _id: userId, is_expert_reviewer } = outcome.data;

    void collections.getUserFeaturedCollectionData({ userId }, true);
    void collections.getUserAllCollectionData({ userId }, true);
    void feeds.getUserFeedCount(false, userId);
    if (is_expert_reviewer) void reviews.getSpecificUserReviewData({ userId });
    else void feeds.getNonExpertFeedData(false, { userId, types: ALL_POSTS.key });
  }

  const record = useHeldRecord({
    id: userName,
    held: otherProfile.getUserProfileResponse,
    // A link may spell the name in another case.
    isOwn: ({ user_name }) => user_name?.toLowerCase() === userName.toLowerCase(),
    load,
  });

  const posts = record?.is_expert_reviewer ? reviews.other : feeds.other;
  const profile = isWhole(record) && posts.query?.userId === record._id ? record : null;

  return {
    profile,
    isBlocked: Boolean(
      profile &&
        (profile.is_blocked || profile.is_user_blocked || authStore.moderation.blockedUserId === profile._id),
    ),
    failed: otherProfile.getUserProfileError !== null,
    load,
  };
}
