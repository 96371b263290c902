import { splitAttributesCombination } from '@/stores/shop/product/variantChoices';
import type { ProductCombination } from '@/types/product';

export type VariantPreview = ReturnType<typeof parseCombinationData>;

/** Each attribute value once, in the order in which the variants bring them. */
export function parseCombinationData(combinations: ProductCombination[]) {
  const choices = splitAttributesCombination(combinations, false);
  const position = (id: string) => combinations.findIndex(({ _id }) => _id === id);

  return {
    data: Object.values(choices)
      .flat()
      .sort((a, b) => position(a.combination_id) - position(b.combination_id)),
    isSize: 'size' in choices,
    isShade: 'shade' in choices,
    isVariant: 'variant' in choices,
    isDoubleCombination: Object.keys(choices).length > 1 && !combinations[0]?.is_flashsale,
  };
}
