import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStores } from '@/stores/useStores';
import { flashSaleStatus } from '@/utils/flashSaleStatus';

/** The slot that the block shows, and its products. */
export function useFlashSale({ reloadsOnFocus = false } = {}) {
  const { flashSale, banners } = useStores().shopStore;
  const isFocused = useIsFocused();
  const hasLoaded = useRef(false);
  const [chosenId, setChosenId] = useState<string>();
  const slots = flashSale.getFlashSaleResponse ?? [];
  const shownId = chosenId ?? (slots.find(({ is_live }) => is_live) ?? slots[0])?._id;

  const load = useEffectEvent(() => {
    // The flash-sale page shares the store's list, and may have left another slot's products in it.
    if (hasLoaded.current && !reloadsOnFocus && flashSale.shownId === shownId) return;
    hasLoaded.current = true;
    void (chosenId
      ? flashSale.getFlashSaleDetailData({ priceRuleId: chosenId })
      : flashSale.getFlashSaleData());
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
        // A countdown that ends behind the flash-sale page must not change that page's slot.
        if (!isFocused) return;
        setChosenId(id);
        flashSale.updateSelectedFSTime(id);
        if (id !== shownId || isCountdownOver) void flashSale.getFlashSaleDetailData({ priceRuleId: id });
      },
    },
    list: {
      data: flashSale.getFlashSaleProductList,
      status: flashSaleStatus(slots, shownId),
      loading: flashSale.getFlashSaleLoading || flashSale.getFlashSaleDetailLoading,
      handleFetchMore() {
        const count = flashSale.getFlashSaleCountResponse ?? 0;
        if (!flashSale.getFlashSaleCountLoading && count > flashSale.pager.skip)
          void flashSale.pager.loadMore();
      },
    },
  };
}

export type FlashSaleState = ReturnType<typeof useFlashSale>;
