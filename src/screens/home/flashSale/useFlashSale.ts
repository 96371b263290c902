import { useEffect, useEffectEvent, useState } from 'react';
import { useStores } from '@/stores/useStores';
import { flashSaleStatus } from '@/utils/flashSaleStatus';

/** The slot that the block shows, and its products. They load from the start each time `isActive` turns true. */
export function useFlashSale(isActive: boolean) {
  const { flashSale, banners } = useStores().shopStore;
  const [chosenId, setChosenId] = useState<string>();
  const slots = flashSale.getFlashSaleResponse ?? [];
  const shownId = chosenId ?? (slots.find(({ is_live }) => is_live) ?? slots[0])?._id;

  const reload = useEffectEvent(() =>
    chosenId ? flashSale.getFlashSaleDetailData({ priceRuleId: chosenId }) : flashSale.getFlashSaleData(),
  );

  useEffect(() => {
    if (isActive) void reload();
  }, [isActive]);

  useEffect(() => {
    if (isActive && shownId) void flashSale.getFlashSaleCountData({ id: shownId });
  }, [isActive, shownId, flashSale]);

  return {
    isShown: banners.regularFlashsaleThemeData !== null && slots.length > 0,
    theme: banners.regularFlashsaleThemeData?.[0],
    schedule: {
      data: slots,
      selectedId: shownId,
      onPress(id: string, isCountdownOver?: boolean) {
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
