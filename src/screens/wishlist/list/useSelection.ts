import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { Product } from '@/types/product';
import { toggled } from '@/utils/lists';

/** The list's select mode. It ends whenever the screen regains focus. Only what the list shows counts as selected. */
export function useSelection(shown: Product[]) {
  const [state, setState] = useState<{ products: Product[]; isAll?: boolean }>();
  const end = useCallback(() => setState(undefined), []);
  useFocusEffect(end);
  const products = state?.products.filter((product) => shown.some(({ id }) => id === product.id)) ?? [];

  return {
    products,
    isOn: state !== undefined,
    isAll: Boolean(state?.isAll) && products.length > 0,
    has: (product: Product) => products.some(({ id }) => id === product.id),
    begin: () => setState({ products: [] }),
    selectAll: () => setState({ products: shown, isAll: true }),
    toggle: (product: Product) =>
      setState((last) => last && { ...last, products: toggled(last.products, product, ({ id }) => id) }),
    end,
  };
}

export type Selection = ReturnType<typeof useSelection>;
