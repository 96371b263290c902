import { CommonActions } from '@react-navigation/native';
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

/** Leaves every page that is open, on any tab. */
export const resetToSignIn = (navigation: Navigation) =>
  navigation.reset({ routes: [{ name: 'Shop', params: { screen: 'LoginScreen', initial: false } }] });

export const resetToProfileCompletion = (navigation: Navigation, source: 'login' | 'otp') =>
  navigation.reset({ index: 1, routes: [SHOP_TAB, { name: 'CompleteProfileScreen', params: { source } }] });

export const openProfileEdit = (navigation: Navigation, params: ProfileEditParams) =>
  navigation.navigate('Profile', { screen: 'ProfileEditScreen', params, initial: false });

/** To a page further down, in its own tab. Merged, so that it keeps the parameters it was opened with. */
export const returnTo = (navigation: Pick<Navigation, 'dispatch'>, route: string, params?: object) =>
  navigation.dispatch(CommonActions.navigate(route, params, { merge: true, pop: true }));

export function goBackIfPossible(navigation: Navigation) {
  if (navigation.canGoBack()) navigation.goBack();
}
