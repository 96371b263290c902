import { orderService } from '@/services/order';
import { publicApiService } from '@/services/publicApi';
import type { Answer } from '@/stores/core/request';
import type { ApiFailure } from '@/types/api';
import type { Order } from '@/types/order';
import type { PlaceOrderRequest } from '@/types/payment';
import { isRefusal, toApiFailure } from '@/utils/failure';
import { textAt } from '@/utils/records';
import { wasMade } from './wasMade';

export const orderIdIn = (failure: ApiFailure | null) => textAt(failure?.data, 'innerError', 'id_order');

/**
 * The order that a cart has become in spite of `failure`, or undefined if there is none. It is null if nobody can tell, as what
 * may have been ordered must not be ordered again, or if its record does not say how to pay it.
 */
async function orderOf(cartId: string, failure: ApiFailure) {
  const found: { order?: Order } = {};
  const isOrdered = await wasMade(failure, async () => {
    const look = await publicApiService
      .getOrderDetails({ sort: '-created_at', limit: 5 })
      .catch(() => undefined);
    found.order = look?.data.data?.find(({ cart_id }) => cart_id === cartId);
    return look || isRefusal(failure) ? found.order !== undefined : undefined;
  });
  if (isOrdered === false) return undefined;
  const { order } = found;
  const saysHowToPay = order && (order.payment_response || order.kivo_state !== 'Waiting payment');
  return saysHowToPay ? order : null;
}

/**
 * Places an order, which is looked for after any failure. Even a refusal says little: a phone may send the request again by
 * itself, and the second one finds that its cart is gone.
 */
export async function placeOnce(order: { data: PlaceOrderRequest }): Promise<Answer<Order | null>> {
  try {
    const { status, data } = await orderService.placeOrders(order);
    return { status, data };
  } catch (error) {
    const failure = toApiFailure(error);
    const { cart_id } = order.data;
    // Without it, an order made in a physical store would pass for this one.
    const placed = cart_id && !orderIdIn(failure) ? await orderOf(cart_id, failure) : undefined;
    if (placed === undefined) throw error;
    return { status: 200, data: { success: true, data: placed } };
  }
}
