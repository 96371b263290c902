import type { Order, OrderDisplayState } from '@/types/order';
import { dice, hash, idOf } from '../../kit/random';
import { daysAgo, inHours } from '../../kit/time';
import type { Account } from '../accounts';
import type { KnownProduct } from '../catalog/knownProducts';
import { localAmount } from '../catalog/prices';
import { buyableProducts, knownProduct } from '../catalog/products';
import { buildOrder, lineTotal, type MemberOrder, moveOrder, orderLine } from './buildOrder';
import type { KnownOrder } from './knownOrders';
import {
  cardPayment,
  cashOnDelivery,
  delivery,
  manualTransfer,
  pickup,
  SHOPS,
  usualPayment,
} from './orderParts';
import { trackingOf } from './tracking';
import { troviaPurchase } from './troviaPurchase';

interface Seed {
  /** In days. */
  age: number;
  /** The states it has passed through since it was placed. */
  passed: OrderDisplayState[];
  /** A processing state that no display state stands for. */
  state?: string;
  fields?: (id: string) => Partial<Order>;
}

const PREPARED: OrderDisplayState[] = ['Payment accepted', 'Order in progress'];
const SHIPPED: OrderDisplayState[] = [...PREPARED, 'Shipped'];
const DELIVERED: OrderDisplayState[] = [...SHIPPED, 'Delivered'];
const READY: OrderDisplayState[] = [...PREPARED, 'Ready to Pickup'];
const REFUNDING: OrderDisplayState[] = ['Payment accepted', 'refund'];

function knownSeeds(buyer: Account): Record<KnownOrder, Seed> {
  const { market } = buyer;
  const line = (name: KnownProduct, quantity = 1) =>
    orderLine(knownProduct(name, market), undefined, quantity);
  const transfer = () => ({ payment_method: manualTransfer(buyer) });
  const collected = (id: string) => pickup(buyer, id);
  const refund = (refund_state: string, refund_request_status: string) => () => ({
    refund_state,
    refund_request_status,
    refund_detail: refund_request_status === 'initiated' ? undefined : manualTransfer(buyer).user,
  });
  const withoutDelivery = { shipping: undefined, total_shipping: 0 };
  const inStore = (order_source: string) => () => ({
    ...withoutDelivery,
    order_type: 'Offline Store',
    order_source,
    store: SHOPS[market],
  });
  const discount = localAmount(20_000, market);

  return {
    // Young enough for its payment method to be changed.
    awaitingPayment: { age: 0.002, passed: [] },
    awaitingTransfer: { age: 0.1, passed: [], fields: transfer },
    verifyingPayment: { age: 0.3, passed: ['Payment verification'], fields: transfer },
    paid: { age: 0.5, passed: ['Payment accepted'] },
    verified: { age: 0.7, passed: ['Order Verified'], fields: () => ({ payment_method: cashOnDelivery() }) },
    inProgress: { age: 1, passed: PREPARED },
    preOrder: { age: 1.5, passed: ['Payment accepted'], fields: () => ({ products: [line('preOrder')] }) },
    egift: {
      age: 2,
      passed: ['Payment accepted', 'Waiting for E-Gift delivery'],
      fields: () => ({
        ...withoutDelivery,
        order_type: 'Egift',
        products: [
          {
            ...line('egift'),
            egift_info: { sender_name: buyer.first_name, recipient_email: 'friend@mail.example' },
          },
        ],
      }),
    },
    shipped: {
      age: 4.5,
      passed: SHIPPED,
      fields: () => ({ products: [line('serum'), line('cleanser', 2)] }),
    },
    shippedInstantly: {
      age: 0.2,
      passed: SHIPPED,
      // Instant couriers run in Indonesia only.
      fields: (id) =>
        market === 'id'
          ? delivery(buyer, id, { delivery_type: 'instant_grab', carrier: [{ name: 'Instant' }] })
          : {},
    },
    delivered: {
      age: 9,
      passed: DELIVERED,
      fields: () => ({
        products: [line('shades'), line('discounted'), line('pack')],
        free_products: [{ ...line('gift'), price_after_discount: 0 }],
        extra_bag_rules: [{ name: 'Paper Bag (M)', fee: localAmount(5_000, market) }],
        voucher_applied: { id: idOf('voucher GLOWUP'), code: 'GLOWUP', amount: discount },
        total_discount: discount,
      }),
    },
    cancelled: { age: 14, passed: ['Cancelled'] },
    expired: { age: 20, passed: ['Expired'] },
    awaitingRefundDetails: {
      age: 5,
      passed: REFUNDING,
      state: 'Waiting for Refund Details',
      fields: refund('Waiting for Refund Details', 'initiated'),
    },
    refundRequested: {
      age: 11,
      passed: REFUNDING,
      state: 'Refund Requested',
      fields: refund('Refund Requested', 'requested'),
    },
    refunded: { age: 40, passed: [...REFUNDING, 'Refunded'], fields: refund('Refunded', 'done') },
    partlyRefunded: {
      age: 16,
      passed: DELIVERED,
      fields: () => ({
        ...refund('Waiting for Refund Details', 'initiated')(),
        is_partial_refund: true,
        partial_refund_status_histories: [
          { to_status: { name: 'Waiting for Refund Details' }, created_at: daysAgo(15) },
        ],
        products: [
          line('sizes'),
          { ...line('soldOut'), is_refunded: true, refunded_amount: lineTotal(line('soldOut')) },
        ],
      }),
    },
    pickupAwaitingPayment: { age: 0.05, passed: [], fields: (id) => pickup(buyer, id, { isPaid: false }) },
    pickupInProgress: { age: 0.4, passed: PREPARED, fields: collected },
    // Without a picture from the back end, the app draws the code itself.
    pickupReady: { age: 1.2, passed: READY, fields: (id) => ({ ...collected(id), user: { id: buyer._id } }) },
    pickupEvent: {
      age: 1.8,
      passed: READY,
      fields: (id) => ({ ...collected(id), is_event: true, queue_number: 'A017' }),
    },
    pickedUp: { age: 25, passed: [...READY, 'Delivered'], fields: collected },
    offlineStore: { age: 33, passed: ['Delivered'], fields: inStore('offline_store') },
    vendingMachine: { age: 50, passed: ['Delivered'], fields: inStore('vending_machine') },
    paymentFailed: {
      age: 0.01,
      passed: [],
      state: 'Payment Failure',
      fields: () => ({ payment_method: cardPayment() }),
    },
    trovia: { age: 7, passed: DELIVERED, fields: () => troviaPurchase(market) },
    freeBox: {
      age: 6,
      passed: SHIPPED,
      fields: () => ({
        order_source: 'freebies',
        is_freebies: true,
        total_shipping: 0,
        products: [{ ...line('bundle'), price_after_discount: 0 }],
      }),
    },
  };
}

function seededOrder(buyer: Account, name: string, { age, passed, state, fields }: Seed) {
  const _id = idOf(`order ${buyer.market} ${name}`);
  const roll = dice(_id);
  const affordable = buyableProducts(buyer.market).filter(
    ({ max_price = 0 }) => max_price < localAmount(200_000, buyer.market),
  );
  const order = buildOrder(buyer, {
    _id,
    created_at: daysAgo(age),
    products: roll.some(affordable, roll.between(1, 3)).map((product) => orderLine(product)),
    payment_method: usualPayment(buyer.market),
    payment_response_details: { expiry_date: inHours(24 - age * 24), va_number: `7700${hash(_id)}` },
    ...delivery(buyer, _id),
    ...fields?.(_id),
  });

  const daysPerStep = Math.min(age, 4) / (passed.length + 1);
  for (const [step, reached] of passed.entries()) {
    moveOrder(order, reached, {
      at: daysAgo(age - (step + 1) * daysPerStep),
      by: reached === 'Delivered' ? buyer.first_name : undefined,
    });
  }
  if (state) order.state = { name: state };
  if (order.refund_detail) recordRefund(order);
  if (order.shipped_at) handToCourier(order);
  return order;
}

function recordRefund(order: MemberOrder) {
  const request = order.state_histories?.find(({ to_status }) => to_status?.name === 'Refund');
  order.refund_amount = order.total_paid;
  order.state_histories?.push({ ...request, to_status: { name: 'Refund Requested' } });
}

function handToCourier(order: MemberOrder) {
  order.shipping = { ...order.shipping, code: `LK${hash(order._id)}`, can_track_order: true };
  order.last_status_order_track = { status: trackingOf(order)[0]?.status };
}

/** One order in every state, and older ones that fill further pages and every date filter. */
export function orderHistory(buyer: Account) {
  const older = [70, 110, 160, 230, 300, 380, 460, 800].map((age): [string, Seed] => [
    `${age} days old`,
    { age, passed: DELIVERED },
  ]);
  return [...Object.entries(knownSeeds(buyer)), ...older].map(([name, seed]) =>
    seededOrder(buyer, name, seed),
  );
}
