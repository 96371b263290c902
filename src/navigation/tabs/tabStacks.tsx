import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { type ComponentType, useEffect } from 'react';
import { useStores } from '@/stores/useStores';
import type { TabStackName } from '../stacks';
import { TabStack } from './TabStack';

const ShopNavigator = () => <TabStack stack="shop" />;
const NewsfeedNavigator = () => <TabStack stack="newsfeed" />;
const ProfileNavigator = () => <TabStack stack="profile" />;
const LoginNavigator = () => <TabStack stack="guest" />;
const OurStoreNavigator = () => <TabStack stack="store" />;

const ReviewNavigator = observer(() => {
  const { authStore, profileStore } = useStores();
  const userId = authStore.authenticated ? authStore.user?._id : undefined;

  useEffect(() => {
    if (userId) void profileStore.beauty.getBeautyProfileData({ _id: userId });
  }, [profileStore, userId]);

  return <TabStack stack="review" />;
});

/** Leaving the tab releases the camera, and the scanner starts afresh on each visit. */
const ScanProductNavigator = () => (useIsFocused() ? <TabStack stack="scan" /> : null);

export const TAB_STACKS: Record<TabStackName, ComponentType> = {
  shop: ShopNavigator,
  review: ReviewNavigator,
  newsfeed: NewsfeedNavigator,
  profile: ProfileNavigator,
  guest: LoginNavigator,
  scan: ScanProductNavigator,
  store: OurStoreNavigator,
};
