import { useEffect, useState } from 'react';
import { useStores } from '@/stores/useStores';

const TURN_MS = 2000;

/** What the strip offers a member whose beauty profile is empty; no message hides it. */
export function useBottomBanner() {
  const { authStore, profileStore, reviewStore, shopStore } = useStores();
  const { banners, firstPurchase } = shopStore;
  const { authenticated } = authStore;
  const [isVoucherTurn, setIsVoucherTurn] = useState(false);

  useEffect(() => {
    if (authenticated) void firstPurchase.getFirstPurchaseVoucher();
  }, [authenticated, firstPurchase]);

  const account = reviewStore.account.getUsersAccountResponse;
  const lists = profileStore.account.userProfileData;
  const voucher = firstPurchase.firstPurchaseVoucherData?._id ? firstPurchase.firstPurchaseVoucherData : null;
  const isLoaded = reviewStore.account.getUsersAccountDone && firstPurchase.firstPurchaseVoucherDone;
  const isUnfilled =
    account && !account.beauty?.length && lists && !(lists.beauty?.length && lists.interest?.length);
  const isShown = Boolean(banners.floatingBottomBannerVisible && authenticated && isLoaded && isUnfilled);
  const alternates = isShown && voucher !== null && !account?.is_already_order;

  useEffect(() => {
    if (!alternates) return;
    const timer = setInterval(() => setIsVoucherTurn((turn) => !turn), TURN_MS);
    return () => clearInterval(timer);
  }, [alternates]);

  const message = alternates && isVoucherTurn ? 'firstVoucher' : 'fillBp';
  return { voucher, message: isShown ? message : undefined } as const;
}
