import type { Order } from '@/types/order';
import { CANCEL_REASONS } from './actions/cancelReasons';
import { cardAction } from './card/cardAction';
import { detailActions } from './detail/detailRules';
import { moneyRows } from './sections/moneyRows';

type Fields = Partial<Order>;

const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();
const order = (fields: Fields): Order => ({ _id: 'order', ...fields });
const unpaid = (code: string, age = 5): Fields => ({
  kivo_state: 'Waiting payment',
  payment_method: { code },
  created_at: minutesAgo(age),
});
const shipped = (hours: number): Fields => ({
  kivo_state: 'Shipped',
  shipped_at: minutesAgo(hours * 60),
  can_package_received_order: true,
  shipping: { can_track_order: true },
});
const DELIVERED: Fields = { kivo_state: 'Delivered' };
const REFUNDABLE: Fields = { ...DELIVERED, refund_state: 'Waiting for Refund Details' };
const VENDING: Fields = { order_source: 'vending_machine' };

test.each<[string | undefined, Fields, boolean]>([
  ['reorder', DELIVERED, false],
  [undefined, { ...DELIVERED, order_type: 'Egift' }, false],
  ['refund', REFUNDABLE, false],
  [undefined, { ...REFUNDABLE, state: { name: 'Refund Expired' } }, false],
  [
    'reorder',
    {
      ...REFUNDABLE,
      is_partial_refund: true,
      partial_refund_status_histories: [{ to_status: { name: 'Refunded' } }],
    },
    false,
  ],
  ['contact', { kivo_state: 'refund', refund_state: 'Refund Requested' }, false],
  ['cancel', unpaid('momo'), true],
  [undefined, unpaid('momo'), false],
  ['confirmPayment', unpaid('bank_transfer'), true],
  ['retry', { ...unpaid('bank_transfer'), state: { name: 'Payment Failure' } }, false],
  ['track', shipped(23), false],
  ['confirmReceipt', shipped(24), false],
  [undefined, { ...shipped(24), ...VENDING }, false],
  ['track', { shipping: { id: 'ride', can_track_order: true, delivery_type: 'instant_grab' } }, false],
])('a card offers %s for %j', (action, fields, inVietnam) => {
  expect(cardAction(order(fields), { inVietnam })).toBe(action);
});

test.each<[string[], Fields, { inVietnam?: boolean; status?: string }]>([
  [['confirmPayment', 'changeMethod'], unpaid('bank_transfer', 30), {}],
  [['confirmPayment'], unpaid('bank_transfer', 31), {}],
  [[], { ...unpaid('gopay'), is_payment_method_change: true }, {}],
  [['cancel'], unpaid('cash_on_delivery'), { inVietnam: true }],
  [[], shipped(23), {}],
  [['confirmReceipt'], shipped(1), { status: 'IN_DELIVERY' }],
  [[], { ...DELIVERED, is_event: true }, {}],
  [[], { ...DELIVERED, order_type: 'Egift' }, {}],
  [[], { ...DELIVERED, ...VENDING }, {}],
])('the detail offers %j for %j', (offered, fields, { inVietnam = false, status }) => {
  const actions = Object.entries(detailActions(order(fields), { inVietnam, courier: { status } }) ?? {});
  expect(actions.flatMap(([name, shows]) => (shows ? [name] : []))).toEqual(offered);
});

const SHIPPING: Fields = { total_shipping: 5, total_original_shipping: 15, total_shipping_discount: 10 };

test.each<[string, Fields, Record<string, unknown[]>]>([
  [
    'every discount',
    {
      ...SHIPPING,
      total_amount_after_extra: 107,
      total_extra_charge: 7,
      total_paid_app: 3,
      max_shipping_discount: 20,
      voucher_bank_promo: { code: 'BANK', is_bank_promo: true, amount: 4 },
      voucher_applied: { code: 'GLOWUP7', amount: 6 },
      total_redeem_point: 2,
      total_redeem_point_discount: 8,
      total_paid: 97,
    },
    {
      'Payment Method': [],
      Subtotal: [100],
      'Unique Number': [3],
      'Extra Tavrine Gift Box': [7],
      'Shipping Fee': [15],
      'Promo Disc Shipping Max Rp20': ['-Rp10'],
      'Bank Promo': ['-Rp4'],
      'Promo GLOWUXX': ['-Rp6'],
      'Redeem 2': ['-Rp8'],
      Total: [97],
    },
  ],
  [
    'a shipping voucher',
    {
      ...SHIPPING,
      price: 50,
      total_discount: 0,
      voucher_applied: { id: 'v', code: 'SHIP10', amount: 10 },
      total_paid: 55,
    },
    { 'Payment Method': [], Subtotal: [50], 'Shipping Fee': [5], 'Promo SHIPXX': ['-Rp10'], Total: [55] },
  ],
  [
    'Trovia',
    {
      ...SHIPPING,
      is_beauty_trovia: true,
      price_after_discount: 40,
      total_point: 90,
      convenience_fee: 2,
      total_paid: 42,
    },
    {
      'Payment Method': [],
      Subtotal: [40, 90],
      'Shipping Fee': ['FREE!'],
      'Convenient Fee': [2],
      Total: [42, 90],
    },
  ],
  ['a free box', { is_freebies: true, price: 50 }, { 'Shipping Fee': ['FREE!'] }],
  [
    'a pickup',
    { order_type: 'In Store Pickup', price: 50, total_paid: 50 },
    { 'Payment Method': [], Subtotal: [50], Total: [50] },
  ],
])('the bill of %s', (_, fields, rows) => {
  const bill = moneyRows(order(fields), { inVietnam: false });
  expect(
    bill.map(({ label, text, amount, points }) => [label, [text, amount, points].filter(Boolean)]),
  ).toEqual(Object.entries(rows));
});

test('the fixed reasons keep their combining accents', () => {
  expect(CANCEL_REASONS.filter((reason) => reason !== reason.normalize())).toHaveLength(6);
});
