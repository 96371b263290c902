import { idOf } from '../../kit/random';
import type { Market } from '../accounts';

/** The orders that tests can rely on; each demo member with a history has one of each. */
export type KnownOrder =
  | 'awaitingTransfer'
  | 'awaitingPayment'
  | 'verifyingPayment'
  | 'paid'
  | 'verified'
  | 'inProgress'
  | 'preOrder'
  | 'egift'
  | 'shipped'
  | 'shippedInstantly'
  | 'delivered'
  | 'cancelled'
  | 'expired'
  | 'awaitingRefundDetails'
  | 'refundRequested'
  | 'refunded'
  | 'partlyRefunded'
  | 'pickupAwaitingPayment'
  | 'pickupInProgress'
  | 'pickupReady'
  | 'pickupEvent'
  | 'pickedUp'
  | 'offlineStore'
  | 'vendingMachine'
  | 'freeBox'
  | 'paymentFailed'
  | 'trovia';

export const orderId = (name: KnownOrder, market: Market = 'id') => idOf(`order ${market} ${name}`);
