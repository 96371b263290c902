import { useNavigation } from '@react-navigation/native';
import { useStores } from '@/stores/useStores';
import type { StackNavigation, TabName } from '@/types/navigation';
import type { LoginParams } from '@/types/routes/auth';

/** The sign-in screen's parameters, and the tab whose copy of it opens; by default the nearest. */
export type SignInRoute = LoginParams & {
  tab?: TabName;
  /** The page is to open anew, above the first one of its tab. */
  reopens?: boolean;
};

const AND_COME_BACK: SignInRoute = { sendGoBack: true };

/** Signing in replaces a guest's stack, so a page in it always opens anew, in the Shop tab. */
function pageToReopen(navigation: StackNavigation, isAsked = false): LoginParams {
  const { routes, index } = navigation.getState();
  const [home, page] = [routes[0], routes[index]];
  const isGuestStack = home?.name === 'LoginScreen';
  if (!page || !(isGuestStack || isAsked)) return {};
  return { name: isGuestStack ? 'ShopScreen' : home?.name, screen: page.name, data: page.params };
}

/**
 * `gate(action)` runs the action for a member, and sends a guest to sign in and come back.
 * With `gate(action, {})` the sign-in screen picks the way on. `proof` is the session field that makes a member.
 */
export function useSignInGate(proof: 'authenticated' | 'user' = 'authenticated') {
  const navigation = useNavigation<StackNavigation>();
  const { authStore } = useStores();

  return (action: () => unknown, { tab, reopens, ...login } = AND_COME_BACK) => {
    if (authStore[proof]) return void action();
    const way =
      login.sendGoBack && !login.screen ? { ...login, ...pageToReopen(navigation, reopens) } : login;
    const params = Object.keys(way).length > 0 ? way : undefined;
    // A guest's tab may show the sign-in already. A second one opens only above a page to come back to.
    if (tab) navigation.navigate(tab, { screen: 'LoginScreen', params, pop: !way.screen });
    else navigation.navigate('LoginScreen', params);
  };
}
