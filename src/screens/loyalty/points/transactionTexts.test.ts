import type { PointTransaction } from '@/types/loyalty';
import { amountOf, statusOf } from './transactionTexts';

test.each<[number, string, PointTransaction['object'], string | undefined, string]>([
  [50, 'order', {}, 'Earned', '+50'],
  [50, 'order', undefined, undefined, '+50'],
  [50, 'order', { is_beauty_trovia: true }, 'Redeemed', '-50'],
  [50, 'redeem', { is_beauty_trovia: true, payment_status: 'Cancelled' }, 'Returned', '-50'],
  [-40, 'expired', { is_beauty_trovia: true }, 'Expired', '-40'],
  [-40, 'order', {}, 'Deducted', '-40'],
  [0, 'redeem', undefined, 'Redeemed', '0'],
])('%d points of type %s for %j: %s %s', (points, transaction_type, object, status, amount) => {
  const transaction = { _id: '1', points, transaction_type, object };
  expect([statusOf(transaction, false), amountOf(transaction)]).toEqual([status, amount]);
});
