import type { Product, ProductCombination } from '@/types/product';
import { formatPriceCurrency, removeSpaceAfterRp } from '@/utils/price';
import { hasSeveralVariants } from '@/utils/products';
import { isSoldOutHere } from '../common/stock';

function deductionOf({ deduction_type, deduction_amount, deduction_percentage }: ProductCombination) {
  if (deduction_type === 'amount')
    return deduction_amount ? `-${formatPriceCurrency(deduction_amount)}` : undefined;
  return deduction_percentage ? `-${deduction_percentage}%` : undefined;
}

/** The selected variant's prices, else the product's ranges. */
export function priceTexts(product: Product, selected?: ProductCombination) {
  if (!selected) {
    const discount = product.discount_range || undefined;
    const sale = discount && removeSpaceAfterRp(product.price_after_discount_range);
    return { price: removeSpaceAfterRp(product.price_range), sale, discount };
  }
  const { price, price_after_discount: after } = selected;
  const sale = after && after !== price ? formatPriceCurrency(after) : undefined;
  return { price: formatPriceCurrency(price), sale, discount: deductionOf(selected) };
}

/** The badges over the pictures. An only variant leaves "new" and "sale" to its product. */
export function pictureBadges(product: Product, selected?: ProductCombination) {
  const { is_new, is_sale } = selected && hasSeveralVariants(product) ? selected : product;
  const percentage = selected ? selected.deduction_percentage : product.discount_percentage;
  const amount = (selected ?? product.discounts?.[0])?.deduction_amount ?? 0;
  const plainSale = is_sale && amount > 0 ? 'SALE' : undefined;
  return { isNew: Boolean(is_new), sale: percentage ? `${percentage}%` : plainSale };
}

const isGone = (combination: ProductCombination) =>
  (combination.stock ?? 1) <= 0 || isSoldOutHere(combination);

/** Until a variant is selected, the tile that opened the page is believed. */
export function showsOutOfStock(
  { default_combination: shown }: Product,
  selected?: ProductCombination,
  openedAsSoldOut?: boolean,
) {
  if (selected) return isGone(selected) || Boolean(selected.is_out_of_stock_tavrine);
  return Boolean(openedAsSoldOut || (!shown?.is_in_stock && shown?.is_out_of_stock_tavrine));
}

const FEW_LEFT = 5;
const SHORTEST_BAR = 30;

/** How much of a flash sale's quota is left; `percent` is the length of its bar. */
export function flashSaleStock(combination: ProductCombination) {
  const { total_quota: total = 0, sold_quota: sold = 0 } = combination;
  const left = total - sold;
  if (left <= 0 || isGone(combination)) return { state: 'out_of_stock', left, percent: 100 } as const;
  if (left === total) return { state: 'ready', left, percent: 100 } as const;
  const percent = Math.min(100, Math.max(SHORTEST_BAR, (left / total) * 100));
  return { state: left > FEW_LEFT ? 'stock_left' : 'almost_sold', left, percent } as const;
}
