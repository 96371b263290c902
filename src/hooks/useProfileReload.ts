import { useCallback } from 'react';
import { useStores } from '@/stores/useStores';

/** Several pages, prompts and forms hold a copy of the profile of their own; a save must reach them all. */
export function useProfileReload() {
  const { authStore, profileStore, reviewStore } = useStores();

  return useCallback(() => {
    void profileStore.account.fetchUserProfileData();
    void profileStore.account.getBeautyProfileDetails();
    void reviewStore.account.getUsersAccounts();
    if (authStore.user?.user_name) void profileStore.own.refresh(authStore.user.user_name);
  }, [authStore, profileStore, reviewStore]);
}
