import { useFocusEffect } from '@react-navigation/native';
import { comparer, reaction } from 'mobx';
import { useCallback, useEffect } from 'react';
import { useStableCallback } from '@/hooks/useStableCallback';
import { useStores } from '@/stores/useStores';

/** Tells a list in front of each new sort or filter, and leaves none behind for the next list. */
export function useOwnGlobalFilter(onChange: () => unknown) {
  const store = useStores().globalFilterStore;
  const tell = useStableCallback(onChange);

  useFocusEffect(
    useCallback(
      () =>
        reaction(
          () => [store.currentFrontFilterParams.value, store.currentModalFilterParams],
          () => tell(),
          { equals: comparer.shallow },
        ),
      [store, tell],
    ),
  );

  // Cleans up after the effect above, so that the reset reloads nothing.
  useEffect(
    () => () => {
      store.resetCurrentFrontFilterParams();
      store.resetCurrentModalFilterParams();
    },
    [store],
  );
}
