import { useStores } from '@/stores/useStores';

/** The user's points and tier name. For observers. */
export function useMember() {
  const { authStore, profileStore, reviewStore } = useStores();
  const account = reviewStore.account.getUsersAccountResponse;
  const profile = profileStore.own.getProfileResponse;
  return {
    userPoint: account?.points?.count ?? 0,
    userLevel: profile?.user_level,
    /** Until then a member would pass for a beginner without points. */
    isKnown: !authStore.authenticated || Boolean(account && profile),
  };
}

export type Member = Omit<ReturnType<typeof useMember>, 'isKnown'> & { isKnown?: boolean };
