import { useNavigation } from '@react-navigation/native';
import { useStores } from '@/stores/useStores';
import type { TabName } from '@/types/navigation';
import type { LoginParams } from '@/types/routes/auth';

/** The sign-in screen's parameters, and the tab whose copy of it opens; by default the nearest. */
export type SignInRoute = LoginParams & { tab?: TabName };

const AND_COME_BACK: SignInRoute = { sendGoBack: true };

/**
 * `gate(action)` runs the action for a member, and sends a guest to sign in and come back.
 * `gate(action, {})` leaves the way on to the sign-in screen. `proof` is the session field that makes a member.
 */
export function useSignInGate(proof: 'authenticated' | 'user' = 'authenticated') {
  const navigation = useNavigation();
  const { authStore } = useStores();

  return (action: () => unknown, { tab, ...login } = AND_COME_BACK) => {
    const params = Object.keys(login).length > 0 ? login : undefined;
    if (authStore[proof]) action();
    else if (tab) navigation.navigate(tab, { screen: 'LoginScreen', params });
    else navigation.navigate('LoginScreen', params);
  };
}
