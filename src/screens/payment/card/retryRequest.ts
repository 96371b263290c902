import type { Order } from '@/types/order';
import type { CardDetails, PlaceOrderRequest, UsedPaymentMethod } from '@/types/payment';

/** The order of a declined card, to be paid with `card`. */
export function retryRequest(
  order: Order,
  card: CardDetails,
  used: UsedPaymentMethod | null,
): PlaceOrderRequest {
  const { delivery_type, delivery_address, pick_up_store } = order.shipping ?? {};
  return {
    ...used,
    // A saved card that was chosen and then abandoned must not be charged in place of the typed one.
    save_token_id: undefined,
    save_cc: undefined,
    ...card,
    cart_id: order.cart_id,
    is_payment_method_change: false,
    total_price: order.total_paid ?? 0,
    midtrans_type: 'direct',
    is_retry: true,
    id_payment_method: order.payment_method?.id,
    payment_method: order.payment_method?.code,
    payment_type: order.payment_method?.name,
    total_point: 0,
    is_omnichannel: order.is_omnichannel,
    ...(delivery_type === 'self_pick_up'
      ? { shipping: { shipping_type: delivery_type }, pick_up_store }
      : { shipping: { address_id: delivery_address?.id, shipping_type: delivery_type } }),
  };
}
