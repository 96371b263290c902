import { isInstantCourier } from '@/components/order/tracking/timeline';
import type { Order } from '@/types/order';
import { awaitsRefundDetails, refundStateOf } from '@/utils/orderLookups';
import {
  awaitsTransfer,
  type Circumstances,
  isCancellable,
  isClosed,
  isDueForReceipt,
  isRefundDone,
  isRefundSubmitted,
  isShipped,
  isVending,
} from '../orderRules';

interface Rule {
  use: string;
  when: (order: Order, circumstances: Circumstances) => unknown;
}

const hasInstantCourier = ({ is_partial_refund, shipping }: Order) =>
  !is_partial_refund && shipping?.can_track_order && isInstantCourier(shipping.delivery_type) && shipping.id;

// First match wins.
const RULES = [
  {
    use: 'reorder',
    when: (order) =>
      isClosed(order) &&
      !awaitsRefundDetails(refundStateOf(order)) &&
      !isVending(order) &&
      order.order_type !== 'Egift',
  },
  { use: 'cancel', when: (order, { inVietnam }) => inVietnam && isCancellable(order) },
  { use: 'confirmReceipt', when: (order) => isDueForReceipt(order) && !isVending(order) },
  { use: 'retry', when: (order) => order.state?.name === 'Payment Failure' && !isVending(order) },
  { use: 'confirmPayment', when: awaitsTransfer },
  { use: 'refund', when: (order) => awaitsRefundDetails(refundStateOf(order)) && !isRefundDone(order) },
  { use: 'contact', when: (order) => isRefundSubmitted(refundStateOf(order)) },
  {
    use: 'track',
    when: (order) =>
      (isShipped(order) || order.last_status_order_track?.status || hasInstantCourier(order)) &&
      !isVending(order),
  },
] as const satisfies Rule[];

/** The one next step that an order's card offers. */
export const cardAction = (order: Order, circumstances: Circumstances) =>
  RULES.find(({ when }) => when(order, circumstances))?.use;
