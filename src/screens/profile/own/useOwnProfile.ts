import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { reaction } from 'mobx';
import { useCallback, useEffect, useState } from 'react';
import { useRefresh } from '@/hooks/useRefresh';
import { afterInteractions } from '@/platform/afterInteractions';
import type { RootStore } from '@/stores/RootStore';
import type { ReviewStore } from '@/stores/review/ReviewStore';
import { useStores } from '@/stores/useStores';

const SESSION_ENDED = new Set<unknown>(['UNAUTHORIZED_REQUEST', 'USER_NOT_FOUND']);

const hasSessionEnded = ({ account, recentlyBought }: ReviewStore) =>
  [account.getUsersDataError, recentlyBought.pager.error].some((failure) =>
    SESSION_ENDED.has(failure?.errorCode),
  );

function loadBlocks({ authStore, profileStore, reviewStore, kivoTroviaStore }: RootStore) {
  const { own, account, points, tier } = profileStore;
  if (authStore.user?.user_name) void own.getProfileUserData(authStore.user.user_name);
  void account.getBeautyProfileDetails();
  void reviewStore.recentlyBought.getUsersData();
  void points.getKivoPointExpiredDate();
  void kivoTroviaStore.getSettingsData(undefined, true);
  void points.fetchKivoReminderPointsHistory();
  void tier.getLustrelRules();
  return account.fetchUserProfileData();
}

function loadFavourites({ authStore, profileStore, newsfeedStore }: RootStore) {
  if (!authStore.user) return;
  void profileStore.collections.getUserFeaturedCollectionData({ userId: authStore.user._id });
  void newsfeedStore.userCollections.getuserCollectionCount();
}

/** A featured collection can also be edited or deleted from its post, further down the same page. */
function watchFavourites(root: RootStore) {
  const { collections } = root.profileStore;
  const { collectionEditor: editor } = root.newsfeedStore;
  return reaction(
    () => [collections.updateFeaturedProductResponse, editor.collectionUpdated, editor.editNewsfeedLoading],
    () => {
      if (!editor.editNewsfeedLoading) loadFavourites(root);
    },
    { fireImmediately: true },
  );
}

/** Keeps the blocks of the own profile page loaded. For an observer. */
export function useOwnProfile() {
  const navigation = useNavigation();
  const root = useStores();
  const { profileStore, reviewStore } = root;
  const [failed, setFailed] = useState(false);

  const load = useCallback(async () => {
    setFailed(false);
    const { status } = await loadBlocks(root);
    setFailed(status === 'rejected');
  }, [root]);

  useEffect(() => afterInteractions(load), [load]);

  useFocusEffect(
    useCallback(
      () =>
        afterInteractions(() => {
          void reviewStore.account.getUsersAccounts();
          profileStore.orderSearch.updateOrderSearch('');
        }),
      [profileStore, reviewStore],
    ),
  );

  useFocusEffect(useCallback(() => watchFavourites(root), [root]));

  // A failure that was held before the visit may be an earlier session's.
  useFocusEffect(
    useCallback(
      () =>
        reaction(
          () => hasSessionEnded(reviewStore),
          (hasEnded) => {
            if (hasEnded)
              navigation.navigate('Profile', {
                screen: 'LoginScreen',
                params: { leftNavigation: 'ShopScreen' },
              });
          },
        ),
      [reviewStore, navigation],
    ),
  );

  const { refreshing: isRefreshing, onRefresh: refresh } = useRefresh(() => {
    void load();
    loadFavourites(root);
  });

  return { profile: profileStore.account.userProfileData, failed, load, isRefreshing, refresh };
}
