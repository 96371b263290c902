import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useStores } from '@/stores/useStores';
import { GENERIC_FAILURE } from '@/utils/failure';
import { showErrorToast } from '@/utils/toast';

/**
 * `withLink(send)` runs `send` once the user's referral link is known, and says so when it cannot be had.
 * `isWaiting` while it is being fetched for that.
 */
export function useReferralLink() {
  const navigation = useNavigation();
  const { account } = useStores().profileStore;
  const [isWaiting, setWaiting] = useState(false);

  useEffect(() => {
    if (!account.userProfileData) void account.fetchUserProfileData();
  }, [account]);

  async function withLink(send: (link: string) => unknown) {
    if (!account.userProfileData) {
      setWaiting(true);
      const { status } = await account.fetchUserProfileData();
      setWaiting(false);
      if (status === 'ignored' || !navigation.isFocused()) return;
    }
    const link = account.userProfileData?.referral_url;
    if (link) send(link);
    else showErrorToast(GENERIC_FAILURE);
  }

  return { withLink, isWaiting };
}
