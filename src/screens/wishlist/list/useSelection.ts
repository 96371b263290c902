import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import type { Product } from '@/types/product';
import { toggled } from '@/utils/lists';

/** The list's select mode. It ends whenever the screen regains focus. */
export function useSelection() {
  const [state, setState] = useState<{ products: Product[]; isAll?: boolean }>();
  const end = useCallback(() => setState(undefined), []);
  useFocusEffect(end);
  const products = state?.products ?? [];

  return {
    products,
    isOn: state !== undefined,
    isAll: Boolean(state?.isAll),
    has: (product: Product) => products.some(({ id }) => id === product.id),
    begin: () => setState({ products: [] }),
    selectAll: (loaded: Product[]) => setState({ products: loaded, isAll: true }),
    toggle: (product: Product) =>
      setState((last) => last && { ...last, products: toggled(last.products, product, ({ id }) => id) }),
    end,
  };
}

export type Selection = ReturnType<typeof useSelection>;
