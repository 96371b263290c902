import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { PARSE_ORDER_PURCHASE } from '@/analytics/analyticsHelpers/purchase';
import { branchEventPurchase } from '@/analytics/branchEvents/purchase';
import { facebookPurchase } from '@/analytics/facebookEvents/purchase';
import { insiderItemPurchased } from '@/analytics/insiderTracking/buying';
import { restartTabs } from '@/components/payment/paymentRoad';
import { useHeldBack } from '@/hooks/useHeldBack';
import { useStableCallback } from '@/hooks/useStableCallback';
import { useStores } from '@/stores/useStores';
import type { StackNavigation } from '@/types/navigation';
import type { Order } from '@/types/order';
import { isVietnam } from '@/utils/session';
import { pageAfterOrder } from './pageAfterOrder';

// By then the payment callback has usually moved the order on.
const SECOND_LOOK_MS = 300;

/** Follows the running order request, and leaves the page as soon as its outcome is known. */
export function useProcessing() {
  const navigation = useNavigation<StackNavigation>();
  const { checkoutStore, trackingStore } = useStores();
  const { order } = checkoutStore;
  const { wasRefused, hasUnseenOrder, lastOrderDetail: detail } = order;
  const [orderDetailFetched, setOrderDetailFetched] = useState(false);
  const isFocused = useIsFocused();

  function recordPurchase(placed: Order) {
    void trackingStore.events.postAnalyticPurchase({ eventData: PARSE_ORDER_PURCHASE(placed) });
    insiderItemPurchased(placed, isVietnam());
    branchEventPurchase(placed);
    facebookPurchase(placed);
  }

  const settle = useStableCallback((idOrder: string) => {
    const placed = order.placeOrdersResponse;
    if (placed) recordPurchase(placed);
    void order.paymentCallbackData({ idOrder });
    const look = () =>
      void order.getOrderDetailData({ idOrder, callback: () => setOrderDetailFetched(true) });
    look();
    // Left running when the page closes: it then refreshes the next page, unless another attempt has begun.
    if (placed) setTimeout(() => order.placeOrdersResponse === placed && look(), SECOND_LOOK_MS);
  });

  // After a refusal the store holds the order as it was before, which is not a new purchase.
  const idOrder = wasRefused ? undefined : order.placedOrderId;
  useEffect(() => {
    if (idOrder) settle(idOrder);
  }, [idOrder, settle]);

  const nextPage = detail ? pageAfterOrder(detail) : orderDetailFetched && 'WaitingforPaymentScreen';
  useEffect(() => {
    if (!isFocused) return;
    if (wasRefused) navigation.goBack();
    else if (hasUnseenOrder) restartTabs(navigation, { name: 'MyOrderScreen', params: { orderTab: 'ALL' } });
    else if (nextPage) restartTabs(navigation, { name: nextPage });
  }, [isFocused, wasRefused, hasUnseenOrder, nextPage, navigation]);

  // Behind this page the checkout would still offer what has just been ordered.
  useHeldBack(order.isUnderWay || idOrder !== undefined);
}
