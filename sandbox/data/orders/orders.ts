import { found } from '../../kit/answers';
import type { Call } from '../../kit/call';
import { table } from '../../kit/state';
import { ACCOUNTS } from '../accounts';
import type { MemberOrder } from './buildOrder';
import { orderHistory } from './orderSeeds';

export const orders = table<MemberOrder>(() => [ACCOUNTS.sari, ACCOUNTS.linh].flatMap(orderHistory));

export const ordersOf = (member: { _id: string }) => orders.where(({ user_id }) => user_id === member._id);

/** The caller's own order; another member's is not found. */
export const ownOrder = (call: Call, id: string | undefined) =>
  found(
    ordersOf(call.member).find(({ _id }) => _id === id),
    'Order',
  );
