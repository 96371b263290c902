import type { ApplicableReason } from '@/types/offers';
import { formatShortHandCount } from './counts';

function scopeOf({ brands, categories, products }: ApplicableReason) {
  const groups = [
    { kind: 'category', members: categories },
    { kind: 'brand', members: brands },
  ];
  const group = groups.find(({ members }) => members?.length);
  const names = products?.length
    ? products.map(({ name, variant }) => [name, variant].filter(Boolean).join(' '))
    : (group?.members ?? []).map(({ name }) => name);
  return { kind: group?.kind ?? '', scope: names.join(', ') };
}

/** The condition in words; empty when it sets no minimum. */
export function generateApplicableReason(condition: ApplicableReason) {
  if (condition.quota_reached) return 'QUOTA PER USER HAS BEEN REACHED';

  const { min_oder: spend, min_qty: quantity } = condition;
  const { kind, scope } = scopeOf(condition);
  if (scope && spend) return `Min. ${formatShortHandCount(spend)} spending from ${kind} ${scope}`;
  if (scope && quantity) return `Min. Purchase ${quantity} items from ${kind} ${scope.toUpperCase()}`;
  if (quantity) return `Min. Purchase ${quantity}`;
  return typeof spend === 'number' ? `Min. ${formatShortHandCount(spend)}` : '';
}
