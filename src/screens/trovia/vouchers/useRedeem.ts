import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useSignInGate } from '@/hooks/useSignInGate';
import { TROVIA_PAGE_SIZE } from '@/services/publicApi/trovia';
import type { PartnerPrograms } from '@/stores/trovia/PartnerPrograms';
import { useStores } from '@/stores/useStores';
import { showSuccessToast } from '@/utils/toast';

/** The road from a programme's sheet, over the confirmation, to the result. */
export function useRedeem(programs: PartnerPrograms) {
  const { authStore, profileStore } = useStores();
  const navigation = useNavigation();
  const whenSignedIn = useSignInGate();
  const [askedId, setAskedId] = useState<string>();

  async function reload() {
    const { pager } = programs;
    const userName = authStore.user?.user_name;
    // Starting over would take the further pages from under the user; the store has marked the programme.
    const isFirstPage = pager.skip <= TROVIA_PAGE_SIZE;
    await Promise.all([
      userName && profileStore.own.getProfileUserData(userName),
      isFirstPage && pager.refresh(),
    ]);
  }

  return {
    isAsking: askedId !== undefined,
    ask: (id: string) => whenSignedIn(() => setAskedId(id)),
    cancel: () => setAskedId(undefined),
    async proceed() {
      if (!askedId || programs.redeemVoucherPartnershipLoading) return;
      await programs.redeemVoucherPartnershipData({ id: askedId, onSuccess: reload });
      // The points are spent, but the result's sheet opens on this page only.
      const isUnseen = programs.redeemVoucherPartnershipResponse && !navigation.isFocused();
      if (isUnseen) showSuccessToast('Redemption Successful!');
    },
  };
}
