import type { ProductCombination } from '@/types/product';
import { removeKeyDuplicatesValue } from '@/utils/lists';

export interface EGiftNominal {
  /** The combination's `_id`. */
  id: string;
  price: number;
  afterDiscount: number;
  isDiscount: boolean;
}

type Priced = Pick<ProductCombination, '_id' | 'price' | 'price_after_discount' | 'is_active_in_tavrine'>;

/** The amounts on sale, lowest first. Of equal ones the catalogue's first stays. */
export function nominalsOf(combinations: Priced[] = []): EGiftNominal[] {
  const nominals = combinations
    .filter(({ is_active_in_tavrine }) => is_active_in_tavrine)
    .map(({ _id: id, price = 0, price_after_discount: afterDiscount = price }) => ({
      id,
      price,
      afterDiscount,
      isDiscount: afterDiscount !== price,
    }));
  return removeKeyDuplicatesValue(nominals, ['afterDiscount']).sort(
    (a, b) => a.afterDiscount - b.afterDiscount,
  );
}
