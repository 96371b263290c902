import { orderService } from '@/services/order';
import { publicApiService } from '@/services/publicApi';
import { type Answer, attempt } from '@/stores/core/request';
import type { ApiFailure } from '@/types/api';
import type { Order } from '@/types/order';
import type { PlaceOrderRequest } from '@/types/payment';
import { failureOfAnswer, isRefusal, RefusedAnswer, toApiFailure } from '@/utils/failure';
import { textAt } from '@/utils/records';
import { wasMade } from './wasMade';

export const orderIdIn = (failure: ApiFailure | null) => textAt(failure?.data, 'innerError', 'id_order');

/**
 * Whether the cart has become an order in spite of `failure`. If nobody can tell, it counts as ordered: a yes never invites a
 * second order.
 */
async function wasOrdered(cartId: string, failure: ApiFailure) {
  const isOrdered = await wasMade(failure, async () => {
    const look = await attempt(() => publicApiService.getOrderDetails({ sort: '-created_at', limit: 5 }));
    if (look.status === 'fulfilled') return Boolean(look.data?.some(({ cart_id }) => cart_id === cartId));
    return isRefusal(failure) ? false : undefined;
  });
  return isOrdered ?? true;
}

/**
 * Places an order, which is looked for after any failure. Even a refusal says little: a phone may send the request again by
 * itself, and the second one finds that its cart is gone. An order that was found comes as null.
 */
export async function placeOnce(order: { data: PlaceOrderRequest }): Promise<Answer<Order | null>> {
  try {
    const { status, data } = await orderService.placeOrders(order);
    if (data.success === false)
      throw new RefusedAnswer(failureOfAnswer(status, data, 'The order was refused'));
    return { status, data };
  } catch (error) {
    const failure = toApiFailure(error);
    const { cart_id } = order.data;
    // Without it, an order made in a physical store would pass for this one.
    const isPlaced = cart_id && !orderIdIn(failure) && (await wasOrdered(cart_id, failure));
    if (!isPlaced) throw error;
    return { status: 200, data: { success: true, data: null } };
  }
}
