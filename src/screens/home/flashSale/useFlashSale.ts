import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStores } from '@/stores/useStores';
import { flashSaleStatus, homeSlot } from '@/utils/flashSaleStatus';

/** The slot that the block shows, and its products. */
export function useFlashSale({ reloadsOnFocus = false } = {}) {
  const { flashSale, banners } = useStores().shopStore;
  const { pager } = flashSale;
  const isFocused = useIsFocused();
  const [chosenId, setChosenId] = useState<string>();
  const slots = flashSale.getFlashSaleResponse ?? [];
  const shownId = homeSlot(slots, chosenId)?._id;

  const load = useEffectEvent(() => {
    // The flash-sale page loads the store's list too, and may have left another slot's products in it.
    const isHeld = pager.loaded && !pager.error && flashSale.shownId === shownId;
    if (reloadsOnFocus || !isHeld) void flashSale.getFlashSaleData(chosenId);
  });

  useEffect(() => {
    if (isFocused) load();
  }, [isFocused]);

  useEffect(() => {
    if (isFocused && shownId) void flashSale.getFlashSaleCountData({ id: shownId });
  }, [isFocused, shownId, flashSale]);

  return {
    isShown: banners.regularFlashsaleThemeData !== null && slots.length > 0,
    theme: banners.regularFlashsaleThemeData?.[0],
    schedule: {
      data: slots,
      selectedId: shownId,
      onPress(id: string, isCountdownOver?: boolean) {
        if (isCountdownOver) return setChosenId(flashSale.getFlashSaleAfterCountdown(id));
        setChosenId(id);
        flashSale.updateSelectedFSTime(id);
        if (id !== shownId || pager.error) void flashSale.getFlashSaleDetailData({ priceRuleId: id });
      },
    },
    list: {
      data: flashSale.getFlashSaleProductList,
      status: flashSaleStatus(slots, shownId),
      loading: flashSale.getFlashSaleLoading || flashSale.getFlashSaleDetailLoading,
      isFailed: Boolean(pager.error) && pager.items.length === 0,
      retry: pager.refresh,
      handleFetchMore: pager.loadMore,
    },
  };
}

export type FlashSaleState = ReturnType<typeof useFlashSale>;
