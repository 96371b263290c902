import type { Navigation, RootNavigation } from '@/types/navigation';
import type { ProfileEditParams } from '@/types/routes/profile';
import { stillThere } from '@/utils/stillThere';

/** Lets the user read the toast before the screen changes. */
export const ROUTING_DELAY_MS = 1000;

/** Moves the user on after that, unless she has gone elsewhere by herself. */
export const moveOnSoon = (navigation: RootNavigation, move: (navigation: Navigation) => void) =>
  // The sign-in first replaces a guest's stack, which is no step of hers.
  setTimeout(() => {
    const isStillThere = stillThere(navigation);
    setTimeout(() => isStillThere() && move(navigation), ROUTING_DELAY_MS);
  });

const SHOP_TAB = { name: 'Root', params: { screen: 'Shop' } } as const;

/** Also leaves the screens that lie over the tabs. */
export const resetToTabs = (navigation: Navigation) => navigation.reset({ routes: [SHOP_TAB] });

export const resetToProfileCompletion = (navigation: Navigation, source: 'login' | 'otp') =>
  navigation.reset({ index: 1, routes: [SHOP_TAB, { name: 'CompleteProfileScreen', params: { source } }] });

export const openProfileEdit = (navigation: Navigation, params: ProfileEditParams) =>
  navigation.navigate('Profile', { screen: 'ProfileEditScreen', params, initial: false });

export function goBackIfPossible(navigation: Navigation) {
  if (navigation.canGoBack()) navigation.goBack();
}
