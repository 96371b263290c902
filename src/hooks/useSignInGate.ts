import { useNavigation } from '@react-navigation/native';
import { useStores } from '@/stores/useStores';
import type { StackNavigation, TabName } from '@/types/navigation';
import type { LoginParams } from '@/types/routes/auth';

/** The sign-in screen's parameters, and the tab whose copy of it opens; by default the nearest. */
export type SignInRoute = LoginParams & { tab?: TabName };

const AND_COME_BACK: SignInRoute = { sendGoBack: true };

/** Signing in replaces a guest's stack, so the page that she was on opens anew in the Shop tab. */
function pageToReopen(navigation: StackNavigation): LoginParams {
  const { routes, index } = navigation.getState();
  const page = routes[index];
  if (!page || routes[0]?.name !== 'LoginScreen') return {};
  return { name: 'ShopScreen', screen: page.name, data: page.params };
}

/**
 * `gate(action)` runs the action for a member, and sends a guest to sign in and come back.
 * `gate(action, {})` leaves the way on to the sign-in screen. `proof` is the session field that makes a member.
 */
export function useSignInGate(proof: 'authenticated' | 'user' = 'authenticated') {
  const navigation = useNavigation<StackNavigation>();
  const { authStore } = useStores();

  return (action: () => unknown, { tab, ...login } = AND_COME_BACK) => {
    if (authStore[proof]) return void action();
    const way = login.sendGoBack && !login.screen ? { ...login, ...pageToReopen(navigation) } : login;
    const params = Object.keys(way).length > 0 ? way : undefined;
    if (tab) navigation.navigate(tab, { screen: 'LoginScreen', params });
    else navigation.navigate('LoginScreen', params);
  };
}
