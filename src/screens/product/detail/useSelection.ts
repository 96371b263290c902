import { useState } from 'react';
import { useProductView } from '@/hooks/useProductView';
import type { RouteParams } from '@/types/navigation';
import type { Product, ProductCombination } from '@/types/product';
import { onlyVariant } from '@/utils/products';
import { combinationForLink } from '../variants/chooseCombination';

/** The selected variant: the only one, else the one pressed since the last link, else the linked one. */
export function useSelection(product: Product | null, params: RouteParams['ProductDetailScreen']) {
  const reportView = useProductView(params);
  const link = [params.variant, params.shade, params.size].join('\n');
  // Kept by id, so that it outlasts a reload of the product and takes on the fresh price and stock.
  const [pressed, setPressed] = useState<{ link: string; id?: string }>();

  function selectedOf(shown: Product) {
    const { combinations } = shown;
    if (!combinations?.length) return shown.default_combination;
    const chosen =
      pressed?.link === link
        ? combinations.find(({ _id }) => _id === pressed.id)
        : combinationForLink(combinations, params);
    return onlyVariant(shown) ?? chosen;
  }

  function select(combination?: ProductCombination) {
    setPressed({ link, id: combination?._id });
    if (product) reportView(product, combination);
  }

  return { selected: product ? selectedOf(product) : undefined, select };
}
