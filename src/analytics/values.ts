import { isVietnam } from '@/utils/session';

/** A missing value is reported as the empty text. */
export const asText = (value: string | number | null | undefined) => String(value ?? '');

/** A missing or unreadable amount is reported as 0. */
export const asAmount = (value: string | number | null | undefined) => Number(value) || 0;

export const currencyCode = (vietnam = isVietnam()) => (vietnam ? 'VND' : 'IDR');

/** Drops the keys that have no value; a null stays. */
export function withoutAbsent<Values extends object>(values: Values) {
  const present: Partial<Values> = { ...values };
  for (const key in present) if (present[key] === undefined) delete present[key];
  return present;
}

/** The names of a product's first three categories, from the top down. */
export function categoryNames(categories?: { name?: string }[]) {
  const [parent, child, grandchild] = categories ?? [];
  return { parent: asText(parent?.name), child: asText(child?.name), grandchild: asText(grandchild?.name) };
}
