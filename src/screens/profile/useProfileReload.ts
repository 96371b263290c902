import { useCallback } from 'react';
import { useStores } from '@/stores/useStores';

/** The own page and the forms each hold a copy of the profile; a save must reach both. */
export function useProfileReload() {
  const { authStore, profileStore } = useStores();

  return useCallback(() => {
    void profileStore.account.fetchUserProfileData();
    if (authStore.user?.user_name) void profileStore.own.refresh(authStore.user.user_name);
  }, [authStore, profileStore]);
}
