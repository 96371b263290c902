import type { ProductCombination } from '@/types/product';
import { formatPriceCurrency } from '@/utils/price';

function deductionOf({ deduction_type, deduction_amount, deduction_percentage = 0 }: ProductCombination) {
  if (deduction_type === 'percentage') return deduction_percentage > 0 ? `${deduction_percentage}%` : '0';
  return deduction_type === 'amount' && deduction_amount ? formatPriceCurrency(deduction_amount) : undefined;
}

/** A variant is on sale here only when it names its deduction. */
export function reviewPagePrice(combination: ProductCombination) {
  const { price, price_after_discount: after = price } = combination;
  const deduction = after === price ? undefined : deductionOf(combination);
  return {
    price: formatPriceCurrency(price),
    sale: deduction ? { price: formatPriceCurrency(after), label: `[-${deduction}]` } : undefined,
  };
}
