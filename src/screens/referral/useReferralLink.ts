import { useEffect } from 'react';
import { useStores } from '@/stores/useStores';
import { GENERIC_FAILURE } from '@/utils/failure';
import { showErrorToast } from '@/utils/toast';

/** `withLink(send)` runs `send` once the user's referral link is known, and says so when it cannot be had. */
export function useReferralLink() {
  const { account } = useStores().profileStore;

  useEffect(() => {
    if (!account.userProfileData) void account.fetchUserProfileData();
  }, [account]);

  return async (send: (link: string) => unknown) => {
    if (!account.userProfileData && (await account.fetchUserProfileData()).status === 'ignored') return;
    const link = account.userProfileData?.referral_url;
    if (link) send(link);
    else showErrorToast(GENERIC_FAILURE);
  };
}
