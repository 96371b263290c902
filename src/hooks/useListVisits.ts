import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import type { Pager } from '@/stores/core/Pager';

/** Loads a `Pager` on each focus of its screen, and for each new `query`. Whoever comes back to it finds her place. */
export function useListVisits<Query>(pager: Pick<Pager<unknown, Query>, 'load' | 'revisit'>, query: Query) {
  const isOpen = useRef(false);
  useFocusEffect(
    useCallback(() => {
      void (isOpen.current ? pager.revisit(query) : pager.load(query));
      isOpen.current = true;
    }, [pager, query]),
  );
}
