import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { afterInteractions } from '@/platform/afterInteractions';
import { useStores } from '@/stores/useStores';
import { chosenSlot } from '@/utils/flashSaleStatus';

/** The flash-sale slots and the one on show, which the home shares. */
export function useFlashSalePage() {
  const { flashSale, flashSalePage } = useStores().shopStore;
  const [isOpening, setOpening] = useState(true);
  const slots = flashSale.getFlashSaleResponse;
  const slotId = chosenSlot(slots ?? [], flashSale.selectedFSTime)?._id;

  useFocusEffect(
    useCallback(() => {
      setOpening(true);
      return afterInteractions(() => {
        void flashSale.getFlashSaleData();
        void flashSalePage.getFlashSaleBannerData();
        setOpening(false);
      });
    }, [flashSale, flashSalePage]),
  );

  const loadSlot = useCallback(
    (id: string) => {
      void flashSale.getFlashSaleCountData({ id });
      void flashSalePage.getFlashSaleDetailDataSec(id);
    },
    [flashSale, flashSalePage],
  );

  useEffect(() => {
    if (!slotId) return;
    flashSale.updateSelectedFSTime(slotId);
    loadSlot(slotId);
  }, [slotId, flashSale, loadSlot]);

  function choose(id: string, isCountdownOver?: boolean) {
    flashSale.updateSelectedFSTime(id);
    if (!isCountdownOver) return;
    void flashSale.getFlashSaleData();
    loadSlot(id);
  }

  return { isOpening, slots, slotId, choose };
}
