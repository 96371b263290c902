import type { TextKey } from '@/i18n';
import type { PointTransaction } from '@/types/loyalty';

type Rule = [when: (transaction: PointTransaction) => unknown, label: TextKey, activeLabel?: TextKey];

// First match wins.
const STATUSES: Rule[] = [
  [
    ({ points, transaction_type = '', object }) =>
      points > 0 && ['order', 'redeem'].includes(transaction_type) && object?.payment_status === 'Cancelled',
    'Returned',
  ],
  [({ points, transaction_type }) => points < 0 && transaction_type === 'expired', 'Expired'],
  [({ points, object }) => points > 0 && object && !object.is_beauty_trovia, 'Earned', 'Active'],
  [({ transaction_type, object }) => transaction_type === 'redeem' || object?.is_beauty_trovia, 'Redeemed'],
  [({ points }) => points < 0, 'Deducted'],
];

/** `isActive` in the list of points that can still be spent. */
export function statusOf(transaction: PointTransaction, isActive: boolean) {
  const [, label, activeLabel = label] = STATUSES.find(([when]) => when(transaction)) ?? [];
  return isActive ? activeLabel : label;
}

/** A Trovia order carries the points it cost as a positive number. */
export function amountOf({ points, object }: PointTransaction) {
  if (points <= 0) return `${points}`;
  return `${object?.is_beauty_trovia ? '-' : '+'}${points}`;
}
