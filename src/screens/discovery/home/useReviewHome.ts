import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useFirstShow } from '@/hooks/useFirstShow';
import { useRefresh } from '@/hooks/useRefresh';
import { useStores } from '@/stores/useStores';
import { isVietnam } from '@/utils/session';
import { BANNER_LOCATIONS } from './ReviewHomeBanner';

/** The home's own loads; the rails and the banners ask for theirs when they first show. */
export function useReviewHome() {
  const { authStore, profileStore, reviewStore } = useStores();
  const { account, experts, rails, recent, recentlyBought } = reviewStore;
  const hasBeautyProfile = account.getBeautyProfileResponse !== null;

  useFocusEffect(
    useCallback(() => {
      if (!experts.getMeetOurExpertReviewResponse) void experts.getMeetOurExpertReview('rail');
    }, [experts]),
  );

  useFirstShow(() => recent.getReviewData('recent'));

  // The account record may arrive after the home has opened.
  useEffect(() => {
    if (hasBeautyProfile) void rails.getProductData('love', isVietnam());
  }, [hasBeautyProfile, rails]);

  return useRefresh(() => {
    void rails.getBannerData(BANNER_LOCATIONS);
    for (const rail of ['trendingTitle', 'trending', 'curated'] as const)
      void rails.getProductData(rail, isVietnam());
    void recent.getReviewData('recent');
    if (authStore.authenticated) {
      const userName = authStore.user?.user_name;
      if (userName) void profileStore.own.getProfileUserData(userName);
      void recentlyBought.getUsersData();
    }
    if (hasBeautyProfile) void rails.getProductData('love', isVietnam());
  });
}
