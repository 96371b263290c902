import { useStores } from '@/stores/useStores';

/** The user's points and tier name. For observers. */
export function useMember() {
  const { profileStore, reviewStore } = useStores();
  return {
    userPoint: reviewStore.account.getUsersAccountResponse?.points?.count ?? 0,
    userLevel: profileStore.own.getProfileResponse?.user_level,
  };
}

export type Member = ReturnType<typeof useMember>;
