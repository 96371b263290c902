import type { Order } from '@/types/order';

/** Changes every copy of an order that a list or a page holds. */
export type UpdateOrders = (change: (order: Order) => Order) => void;

/** A detail request is answered with a list; one without an order is a failure. */
export const NO_ORDER = { message: 'No data found', reason: 'No data found' };

export const firstOrder = (orders: Order[] | null) => orders?.[0] ?? null;

/** A listed order gives way to its freshly fetched copy only when its state has moved on. */
export const fresher = (listed: Order, fetched: Order) =>
  listed._id === fetched._id &&
  (listed.kivo_state !== fetched.kivo_state ||
    listed.state?.name !== fetched.state?.name ||
    listed.refund_state !== fetched.refund_state)
    ? fetched
    : listed;
