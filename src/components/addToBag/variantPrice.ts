import type { TroviaCombination, TroviaProduct } from '@/types/trovia';
import { formatPriceCurrency, withoutEqualEnds } from '@/utils/price';

export interface VariantPrice {
  /** A price, or a number of points. */
  base?: string;
  isPoints: boolean;
  after?: string;
  discount?: string;
}

export function combinationPrice(combination: TroviaCombination): VariantPrice {
  const { value_point, price, deduction_type, deduction_percentage, deduction_amount } = combination;
  const base = value_point || price;
  if (!base) return { isPoints: false };

  const after = combination.is_aurelot ? combination.value_amount : combination.price_after_discount;
  const percentage = deduction_percentage ? `${deduction_percentage}%` : undefined;
  const amount = deduction_amount ? formatPriceCurrency(deduction_amount) : undefined;
  return {
    base: value_point ? String(value_point) : formatPriceCurrency(base),
    isPoints: Boolean(value_point),
    after: after && after !== base ? formatPriceCurrency(after) : undefined,
    discount: deduction_type === 'percentage' ? percentage : amount,
  };
}

export function rangePrice(product: TroviaProduct): VariantPrice {
  const { point_range, price_range, price_after_discount_range: after, discount_range } = product;
  const discount = discount_range?.replace('UP TO', '').trim();
  const upTo = discount?.startsWith('-') ? discount.split('-')[1]?.trim() : discount;
  return {
    base: point_range ? withoutEqualEnds(point_range) : price_range,
    isPoints: Boolean(point_range),
    after: after ? withoutEqualEnds(after) : undefined,
    discount: upTo ? `UP TO ${upTo}` : undefined,
  };
}
