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
 * The order that a cart has become in spite of `failure`, or undefined if there is none. It is null if nobody can tell: what may
 * have been ordered must not be ordered again.
 */
async function orderOf(cartId: string | undefined, failure: ApiFailure) {
  const found: { order?: Order } = {};
  const isOrdered = await wasMade(failure, async () => {
    const look = await publicApiService
      .getOrderDetails({ sort: '-created_at', limit: 5 })
      .catch(() => undefined);
    found.order = look?.data.data?.find(({ cart_id }) => cart_id === cartId);
    return look || isRefusal(failure) ? found.order !== undefined : undefined;
  });
  return isOrdered === false ? undefined : (found.order ?? null);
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
    const placed = orderIdIn(failure) ? undefined : await orderOf(order.data.cart_id, failure);
    if (placed === undefined) throw error;
    return { status: 200, data: { success: true, data: placed } };
  }
}
