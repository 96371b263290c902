import type { Navigation } from '@/types/navigation';
import type { ProfileEditParams } from '@/types/routes/profile';

/** Lets the user read the toast before the screen changes. */
export const ROUTING_DELAY_MS = 1000;

const SHOP_TAB = { name: 'Root', params: { screen: 'Shop' } } as const;

/** Also leaves the screens that lie over the tabs. */
export const resetToTabs = (navigation: Navigation) => navigation.reset({ routes: [SHOP_TAB] });

export const resetToProfileCompletion = (navigation: Navigation, source: 'login' | 'otp') =>
  navigation.reset({ index: 1, routes: [SHOP_TAB, { name: 'CompleteProfileScreen', params: { source } }] });

export const openProfileEdit = (navigation: Navigation, params?: ProfileEditParams) =>
  navigation.navigate('Profile', { screen: 'ProfileEditScreen', params, initial: false });

export function goBackIfPossible(navigation: Navigation) {
  if (navigation.canGoBack()) navigation.goBack();
}
