import type { Order } from '@/types/order';
import {
  awaitsTransfer,
  type Circumstances,
  canChangeMethod,
  isArriving,
  isCancellable,
  isClosed,
  isDelivered,
  isDueForReceipt,
  isRefundAbandoned,
  isRefundDone,
  isShipped,
  isUnpaid,
  isVending,
} from '../orderRules';

/** The buttons of the bottom bar; any number of them can show. */
export function detailActions(order: Order, { inVietnam, courier }: Circumstances) {
  if (isVending(order)) return null;

  const actions = {
    confirmReceipt:
      isDueForReceipt(order) ||
      Boolean(isShipped(order) && order.shipping?.can_track_order && isArriving(courier)),
    confirmPayment: awaitsTransfer(order),
    changeMethod: isUnpaid(order) && canChangeMethod(order, { inVietnam }),
    // A gift card needs a new recipient and date.
    reorder: isClosed(order) && !order.is_event && order.order_type !== 'Egift',
    cancel: inVietnam && isCancellable(order),
  };
  return Object.values(actions).includes(true) ? actions : null;
}

export const isHandedOverInStore = (order: Order) =>
  isVending(order) || order.order_source === 'offline_store';

export const showsTracking = (order: Order) =>
  !isHandedOverInStore(order) &&
  Boolean(
    (isShipped(order) && order.shipping?.can_track_order) ||
      order.last_status_order_track?.status ||
      (isDelivered(order) && !order.is_event),
  );

export const showsRefundBanner = (order: Order) =>
  !isRefundAbandoned(order) && (!isRefundDone(order) || Boolean(order.refund_detail));
