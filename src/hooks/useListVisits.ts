import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useStableCallback } from './useStableCallback';

interface Visited<Query> {
  load: (query: Query) => unknown;
  revisit: (query: Query) => unknown;
}

/** Loads a `Pager` on each focus of its screen, and for each new `query`. Whoever comes back to it finds her place. */
export function useListVisits<Query>(pager: Visited<Query>, query: Query) {
  const isOpen = useRef(false);
  const read = useStableCallback(() => {
    if (isOpen.current) pager.revisit(query);
    else pager.load(query);
    isOpen.current = true;
  });
  useFocusEffect(useCallback(() => read(), [read, query]));
}
