import { isCancelled, isPaid, methodCodeOf } from '@/components/payment/orderState';
import { PAYMENT_TYPES } from '@/config/paymentTypes';
import type { Order } from '@/types/order';

export function pageAfterOrder(order: Order) {
  const code = methodCodeOf(order);
  if (code === PAYMENT_TYPES.CARD)
    return isCancelled(order) ? 'CreditCardFailedFormScreen' : 'CreditCardScreen';
  return PAYMENT_TYPES.DIRECT_TRANSACTION.includes(code) || isPaid(order)
    ? 'PaymentSuccessScreen'
    : 'WaitingforPaymentScreen';
}
