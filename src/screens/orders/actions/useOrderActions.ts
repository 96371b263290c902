import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useSheet } from '@/components';
import { useStores } from '@/stores/useStores';
import type { Order } from '@/types/order';

/** What the list and the detail page can do with an order. `OrderSheets` draws what it opens. */
export function useOrderActions() {
  const navigation = useNavigation();
  const { profileStore, shopStore } = useStores();
  const { orderActions } = profileStore;

  // One object for good, so that closed sheets are not drawn again with their page.
  const [sheets] = useState({
    trackSheet: useSheet(),
    receiptSheet: useSheet(),
    cancelSheet: useSheet(),
    methodSheet: useSheet(),
  });

  return {
    ...sheets,
    sheets,
    isBusy: orderActions.productReorderLoading || orderActions.confirmPackageReceivedLoading,
    async handleReOrder(order: Order) {
      if (orderActions.productReorderLoading) return;
      const { status } = await orderActions.productReorder(order);
      if (status !== 'fulfilled') return;
      if (navigation.isFocused()) return navigation.navigate('BagScreen');
      // The user may have gone on to the bag already, whose page loads it only on arrival.
      void shopStore.bag.getCartData({ source: 'BagScreen' });
      void shopStore.counters.getCounterCartData();
    },
  };
}

export type OrderActions = ReturnType<typeof useOrderActions>;
