import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStores } from '@/stores/useStores';

/** Gives a function that runs an action for a member, and sends a guest to sign in and come back. */
export function useSignInGate() {
  const navigation = useNavigation();
  const { authStore } = useStores();
  return useCallback(
    (action: () => void) => {
      if (authStore.authenticated) action();
      else navigation.navigate('LoginScreen', { sendGoBack: true });
    },
    [authStore, navigation],
  );
}
