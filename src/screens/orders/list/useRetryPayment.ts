import { useNavigation } from '@react-navigation/native';
import type { Sheet } from '@/components';
import { detailScreenOf } from '@/components/payment/paymentRoad';
import { openProvider } from '@/components/payment/providerLink';
import type { OrderDetail } from '@/stores/profile/orders/OrderDetail';
import { useStores } from '@/stores/useStores';
import type { Order } from '@/types/order';
import { isVietnam } from '@/utils/session';
import { showFailure } from '@/utils/toast';
import { canChangeMethod } from '../orderRules';

/** Pays a failed order again: with another method or, where the method can no longer change, with the same one. */
export function useRetryPayment(orderDetail: OrderDetail, methodSheet: Sheet) {
  const navigation = useNavigation();
  const { order: payment } = useStores().checkoutStore;
  const canChange = (order: Order) => canChangeMethod(order, { inVietnam: isVietnam() });

  /** The listed copy may be older than a change or a payment, and the sheet needs a render to be there. */
  async function changeMethod({ _id }: Order) {
    const outcome = await orderDetail.getSingleOrderDetails({ filter: { _id } });
    if (outcome.status === 'rejected') showFailure(outcome.failure);
    if (outcome.status !== 'fulfilled' || !navigation.isFocused()) return;
    if (canChange(outcome.data)) methodSheet.present();
    else void payAgain(outcome.data);
  }

  async function payAgain(order: Order) {
    if (payment.retryOrderLoading) return;
    const outcome = await payment.retryOrderData({ idOrder: order._id });
    if (outcome.status !== 'fulfilled' || !navigation.isFocused()) return;
    // Or else a waiting page further down the stack would open it a second time.
    payment.claimProviderOpening();
    navigation.navigate(detailScreenOf(order), { id: order._id });
    void openProvider(outcome.data?.redirect_url_http);
  }

  return {
    isRetrying: payment.retryOrderLoading || orderDetail.getOrderDetailsLoading,
    retry: (order: Order) => void (canChange(order) ? changeMethod(order) : payAgain(order)),
  };
}
