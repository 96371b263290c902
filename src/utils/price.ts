import { isVietnam } from './session';

/** Whole rupiah or dong, as a number or as decimal text. */
export type Amount = number | string | null | undefined;

const groupThousands = (digits: string, separator: string) => digits.replace(/\B(?=(\d{3})+$)/g, separator);

/** "Rp1.500.000" in Indonesia, "1.500.000 ₫" in Vietnam. */
export function formatPriceCurrency(amount: Amount) {
  const [whole = '', fraction] = String(Number.parseFloat(String(amount)) || 0).split('.');
  const number = groupThousands(whole, '.') + (fraction ? `,${fraction}` : '');
  return isVietnam() ? `${number} ₫` : `Rp${number}`;
}

/** A whole number with commas between thousands, whatever the market. */
export function formatCurrency(amount: Amount) {
  if (amount === null || amount === undefined) return undefined;
  const whole = Math.round(Number.parseFloat(String(amount)));
  return Number.isFinite(whole) ? groupThousands(String(whole), ',') : String(amount);
}

/** For the price ranges that the catalog sends as text. */
export const removeSpaceAfterRp = (text?: string | null) => (text ? text.replace(/Rp\s+/g, 'Rp') : undefined);

/** A range text such as "500 - 500" as its one value; any other as it is. */
export function withoutEqualEnds(range: string) {
  const [low, high] = range.split(' - ');
  return low && low === high ? low : range;
}
