import type { ProductCombination } from '@/types/product';
import type { Market } from '../accounts';

const DONG_PER_RUPIAH = 1.6;

/** An amount given in rupiah, in the market's currency and in whole thousands. */
export const localAmount = (rupiah: number, market: Market) =>
  Math.round((rupiah * (market === 'vn' ? DONG_PER_RUPIAH : 1)) / 1000) * 1000;

export function priceText(amount: number, market: Market) {
  const digits = `${amount}`.replace(/\B(?=(\d{3})+$)/g, '.');
  return market === 'vn' ? `${digits} ₫` : `Rp ${digits}`;
}

const rangeText = (low: number, high: number, market: Market) =>
  low === high ? priceText(low, market) : `${priceText(low, market)} - ${priceText(high, market)}`;

/** The price fields of a product with these variants. */
export function priceSummary(combinations: ProductCombination[], market: Market) {
  const prices = combinations.map(({ price }) => price);
  const paid = combinations.map(({ price, price_after_discount }) => price_after_discount ?? price);
  const [min_price, max_price] = [Math.min(...prices), Math.max(...prices)];
  const [lowest, highest] = [Math.min(...paid), Math.max(...paid)];
  const sale = combinations.find(({ is_sale }) => is_sale);
  const percentage = sale?.deduction_percentage ?? 0;
  const amount = sale?.deduction_amount ?? 0;
  const discountText = percentage ? `${percentage}%` : priceText(amount, market);
  return {
    min_price,
    max_price,
    min_price_after_discount: lowest,
    max_price_after_discount: highest,
    price_range: rangeText(min_price, max_price, market),
    price_after_discount_range: sale ? rangeText(lowest, highest, market) : '',
    discount_range: sale ? discountText : '',
    discount_percentage: percentage,
    discounts: sale ? [{ deduction_amount: amount }] : [],
    is_sale: sale !== undefined,
  };
}

/** The price fields of a variant; an amount is in the currency of `price`. */
export function variantPrice(price: number, discount?: { percentage: number } | { amount: number }) {
  const percentage = discount && 'percentage' in discount ? discount.percentage : 0;
  const isAmount = discount !== undefined && 'amount' in discount;
  const deduction = isAmount ? discount.amount : Math.round((price * percentage) / 100);
  return {
    price,
    price_after_discount: price - deduction,
    deduction_type: isAmount ? ('amount' as const) : ('percentage' as const),
    deduction_amount: deduction,
    deduction_percentage: percentage,
    is_sale: deduction > 0,
  };
}
