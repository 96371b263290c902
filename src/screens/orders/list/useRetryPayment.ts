import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { Sheet } from '@/components/BaseModal/useSheet';
import { detailScreenOf } from '@/components/payment/paymentRoad';
import { openProvider } from '@/components/payment/providerLink';
import type { OrderDetail } from '@/stores/profile/orders/OrderDetail';
import { useStores } from '@/stores/useStores';
import type { Order } from '@/types/order';
import { failureText } from '@/utils/failure';
import { isVietnam } from '@/utils/session';
import { showErrorToast } from '@/utils/toast';
import { canChangeMethod } from '../orderRules';

/** Pays a failed order again: with another method or, where the method can no longer change, with the same one. */
export function useRetryPayment(orderDetail: OrderDetail, methodSheet: Sheet) {
  const navigation = useNavigation();
  const { checkoutStore } = useStores();
  const [isRetrying, setRetrying] = useState(false);

  async function changeMethod({ _id }: Order) {
    // The change of method works on the order that the store holds.
    const outcome = await orderDetail.getSingleOrderDetails({ filter: { _id } });
    if (outcome.status === 'fulfilled' && navigation.isFocused()) methodSheet.present();
    return outcome;
  }

  async function payAgain(order: Order) {
    const outcome = await checkoutStore.order.retryOrderData({ idOrder: order._id });
    if (outcome.status === 'fulfilled' && navigation.isFocused()) {
      // Or else a waiting page further down the stack would open it a second time.
      checkoutStore.order.claimProviderOpening();
      navigation.navigate(detailScreenOf(order), { id: order._id });
      void openProvider(outcome.data?.redirect_url_http);
    }
    return outcome;
  }

  async function retry(order: Order) {
    setRetrying(true);
    const isChangeable = canChangeMethod(order, { inVietnam: isVietnam() });
    const outcome = await (isChangeable ? changeMethod(order) : payAgain(order));
    setRetrying(false);
    if (outcome.status === 'rejected') showErrorToast(failureText(outcome.failure));
  }

  return { isRetrying, retry };
}
