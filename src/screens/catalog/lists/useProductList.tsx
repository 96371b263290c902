import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { LoadFailure } from '@/components';
import { useStableCallback } from '@/hooks/useStableCallback';
import { afterInteractions } from '@/platform/afterInteractions';
import { useStores } from '@/stores/useStores';
import type { ProductListParams } from '@/types/filters';
import { bottomSpace } from './metrics';

interface Counter {
  count: (query: ProductListParams) => unknown;
  /** Zero while `isCounting`, and after a failure. */
  total: number;
  isCounting: boolean;
}

const NO_QUERY = JSON.stringify(null);

/**
 * A page's use of the one product list that all list pages share; spread `grid` on `ProductGrid`.
 * The page in front loads its query whenever the list holds another. A query of null loads nothing.
 */
export function useProductList(query: ProductListParams | null, counter?: Counter) {
  const { productList } = useStores().shopStore;
  const { pages } = productList;
  const { count, total, isCounting } = counter ?? {
    count: productList.getCountProduct,
    total: productList.getCountProductResponse,
    isCounting: productList.getCountProductLoading,
  };

  const key = JSON.stringify(query);
  const isHeld = () => JSON.stringify(pages.query) === key;
  const [round, setRound] = useState(0);
  const loadedRound = useRef<number>(undefined);
  const reload = () => setRound((last) => last + 1);

  const ensure = useStableCallback((wanted: number) => {
    if (!query || (isHeld() && loadedRound.current === wanted)) return;
    loadedRound.current = wanted;
    void productList.getListProduct(query);
    count(query);
  });
  useFocusEffect(
    useCallback(() => {
      if (key === NO_QUERY) return;
      // Only the opening waits for its transition; a tap is answered at once.
      if (loadedRound.current === undefined) return afterInteractions(() => ensure(round));
      ensure(round);
    }, [ensure, key, round]),
  );

  const isOwn = isHeld();
  // Without a count the pager finds the end itself, so the first page does not pass for the whole list.
  const mayHaveMore = total > 0 ? pages.items.length < total : !isCounting;
  return {
    reload,
    isLoadingFirst: isOwn && pages.loading,
    isLoadingMore: isOwn && pages.loadingMore,
    grid: {
      pager: pages,
      loading: !isOwn || (!pages.loaded && !pages.error),
      canLoadMore: isOwn && mayHaveMore,
      failed: <LoadFailure onRetry={reload} />,
      bottomSpace: bottomSpace(),
    },
  };
}
