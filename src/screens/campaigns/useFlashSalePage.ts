import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useFlashSaleSlots } from '@/components/flashSale/useFlashSaleSlots';
import { useStableCallback } from '@/hooks/useStableCallback';
import { afterInteractions } from '@/platform/afterInteractions';
import { useStores } from '@/stores/useStores';
import { chosenSlot } from '@/utils/flashSaleStatus';

/** The flash-sale slots and the one on show, which the home shares. */
export function useFlashSalePage() {
  const { flashSale, flashSalePage } = useStores().shopStore;
  const isFocused = useIsFocused();
  const [isOpening, setOpening] = useState(true);
  const slots = useFlashSaleSlots();
  const slotId = chosenSlot(slots ?? [], flashSale.selectedFSTime)?._id;

  const load = useCallback(() => {
    void flashSale.refreshSessions();
    void flashSalePage.getFlashSaleBannerData();
  }, [flashSale, flashSalePage]);

  useFocusEffect(
    useCallback(() => {
      setOpening(true);
      return afterInteractions(() => {
        load();
        setOpening(false);
      });
    }, [load]),
  );

  const loadSlot = useCallback(
    (id: string) => {
      void flashSale.getFlashSaleCountData({ id });
      void flashSalePage.getFlashSaleDetailDataSec(id);
    },
    [flashSale, flashSalePage],
  );

  const showSlot = useStableCallback((id: string) => {
    const { query, loaded } = flashSalePage.pager;
    if (query !== id || !loaded) loadSlot(id);
  });

  // Behind another page this one leaves the slot to that page, and follows its choice on return. Only what the user
  // chose is remembered: the running slot gives way to the next one.
  useEffect(() => {
    if (isFocused && slotId) showSlot(slotId);
  }, [isFocused, slotId, showSlot]);

  function choose(id: string, isCountdownOver?: boolean) {
    if (!isCountdownOver) return flashSale.updateSelectedFSTime(id);
    flashSale.getFlashSaleAfterCountdown(id);
    loadSlot(id);
  }

  return { isOpening, slots, slotId, choose, retry: load };
}
