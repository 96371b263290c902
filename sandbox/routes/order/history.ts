import type { Filter } from '@/types/api';
import type { OrderCancellation } from '@/types/orderRequests';
import { moveOrder } from '../../data/orders/buildOrder';
import { ordersOf, ownOrder } from '../../data/orders/orders';
import { trackingOf } from '../../data/orders/tracking';
import { changePoints } from '../../data/points';
import { refuse } from '../../kit/answers';
import type { Call, Routes } from '../../kit/call';
import { list, matching } from '../../kit/list';

const RECEIVED_STATE = '5e4ff829b421f336a2168bc8';

const marketOrders = (call: Call) => ordersOf(call.member).filter(({ market }) => market === call.market);

/** The pickup list takes a plain list of states for "any of these". */
const withAnyOf = ({ kivo_state, ...rest }: Filter): Filter =>
  kivo_state ? { ...rest, kivo_state: Array.isArray(kivo_state) ? { $in: kivo_state } : kivo_state } : rest;

export const routes: Routes = {
  'GET /user/me/orders': (call) => list(marketOrders(call), call),

  'GET /user/me/orders/count': (call) => matching(marketOrders(call), call.filter).length,

  'GET /user/me/orders/self-pick-up': (call) => {
    const collected = marketOrders(call).filter(({ order_type }) => order_type === 'In Store Pickup');
    return list(collected, call, { filter: withAnyOf(call.filter) });
  },

  'GET /order/:id/track': (call) => trackingOf(ownOrder(call, call.param('id'))),

  [`PUT /order/:id/status/${RECEIVED_STATE}`]: (call: Call) => {
    const order = ownOrder(call, call.param('id'));
    if (!order.can_package_received_order) refuse(409, 'INVALID_STATE', 'This order is not on its way');
    moveOrder(order, 'Delivered', { by: call.member.first_name });
    order.last_status_order_track = { status: trackingOf(order)[0]?.status };
    if (order.earned_point) changePoints(call.member, 'order', order.earned_point);
    return order;
  },

  'PUT /order/:id/cancelled': (call) => {
    const order = ownOrder(call, call.param('id'));
    const { cancellation_reason, reference_code } = call.body<OrderCancellation>();
    if (!cancellation_reason || reference_code !== order.reference_code) {
      refuse(400, 'BAD_REQUEST', 'A reason and the order code are required');
    }
    if (order.kivo_state !== 'Waiting payment' && order.kivo_state !== 'Order Verified') {
      refuse(409, 'INVALID_STATE', 'This order can no longer be cancelled');
    }
    if (order.total_redeem_point) {
      changePoints(call.member, 'order', order.total_redeem_point, {
        object: { payment_status: 'Cancelled' },
      });
    }
    return Object.assign(moveOrder(order, 'Cancelled', { by: call.member.first_name }), {
      cancellation_reason,
    });
  },
};
