import type { ProductCombination, VariantChoices, VariantKey } from '@/types/product';
import { isVietnam } from '@/utils/session';

const isVariantKey = (key: string): key is VariantKey => key !== 'non_specify';

/** Each attribute value once, pointing at the first variant that has it. */
export function splitAttributesCombination(combinations: ProductCombination[], inVietnam = isVietnam()) {
  const choices: VariantChoices = {};
  const seen = new Set<string>();

  for (const combination of combinations) {
    for (const [key, value] of Object.entries(combination.attributes ?? {})) {
      if (!isVariantKey(key) || !value) continue;
      choices[key] ??= [];
      if (seen.has(value.id)) continue;
      seen.add(value.id);
      choices[key].push({
        ...value,
        key,
        combination_id: combination._id,
        isOutOfStock: inVietnam
          ? combination.is_out_of_stock_tavrine_vn
          : combination.is_out_of_stock_tavrine,
        isActiveInTavrine: combination.is_active_in_tavrine,
        isPreorder: combination.is_pre_order,
      });
    }
  }
  return choices;
}
