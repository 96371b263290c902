import type { Account } from '../../data/accounts';
import { type FlashSaleRule, flashSaleRules } from '../../data/cart/priceRules';
import { moveOrder } from '../../data/orders/buildOrder';
import { orders } from '../../data/orders/orders';
import { listenersOf } from '../../data/payment/notifications';
import { awaitsPayment, settlePayment } from '../../data/payment/payments';
import { found } from '../../kit/answers';
import type { Routes } from '../../kit/call';
import { newId } from '../../kit/random';
import { daysAgo } from '../../kit/time';

export const routes: Routes = {
  /** Settles the order with this `id`, or the last one placed; `accepted: false` declines it. */
  'POST /payments/settle': (call) => {
    const { id, accepted = true } = call.body<{ id: string; accepted: boolean }>();
    const order = orders.rows.findLast((row) => (id ? row._id === id : awaitsPayment(row)));
    return settlePayment(found(order, 'Order'), accepted);
  },

  /** Ships the last order placed, long enough ago that its receipt can be confirmed. */
  'POST /orders/ship': () => moveOrder(found(orders.rows.at(-1), 'Order'), 'Shipped', { at: daysAgo(2) }),

  /** Lets the wallet payment of the order with this `id` lapse, so that it has to be retried. */
  'POST /payments/time-out': (call) => {
    const order = orders.rows.find(({ _id }) => _id === call.body<{ id: string }>().id);
    return Object.assign(found(order, 'Order'), { is_retry_payment: true });
  },

  /** How many sockets have joined an account's room. */
  'POST /payments/listeners': (call) => listenersOf(call.body<Account>()._id ?? ''),

  /** Puts a variant into a flash sale, as far as carts are concerned. */
  'POST /carts/flash-sale': (call) => {
    const usual = {
      market: 'id',
      combination_id: '',
      percentage: 50,
      total_quota: 10,
      sold_quota: 0,
      max_item: 2,
    } as const;
    return flashSaleRules.add({ _id: newId(), ...usual, ...call.body<FlashSaleRule>() });
  },
};
