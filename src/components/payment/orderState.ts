import { PAYMENT_TYPES, traitsOf } from '@/config/paymentTypes';
import type { Order, OrderDisplayState } from '@/types/order';

/** For this long after it was placed, an unpaid order can change its method. */
export const CHANGE_WINDOW_MINUTES = 30;

// A paid order can move on before the app hears of the payment.
const PAID_STATES: (OrderDisplayState | undefined)[] = [
  'Payment accepted',
  'Order Verified',
  'Order in progress',
  'Waiting for E-Gift delivery',
  'Shipped',
  'Ready to Pickup',
  'Delivered',
  'Deliverd',
];

export const isPaid = (order?: Order | null) => PAID_STATES.includes(order?.kivo_state);

/** Also by the end of its time to pay. */
export const isCancelled = (order?: Order | null) =>
  order?.kivo_state === 'Cancelled' || order?.kivo_state === 'Expired';

export const methodCodeOf = (order?: Order | null) => order?.payment_method?.code ?? '';

export const isVirtualAccount = (code: string) => code.includes(PAYMENT_TYPES.VIRTUAL_ACCOUNT);

export const isVietnamWallet = (code: string) => Boolean(traitsOf(code).isVietnamese);
