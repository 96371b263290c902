import { useState } from 'react';
import { usePause } from './usePause';

const SHOWN_MS = 2000;

/** Pull to refresh for a page of many requests: the indicator ends by the clock, whatever they answer. */
export function useRefresh(reload: () => unknown) {
  const [refreshing, setRefreshing] = useState(false);
  const pause = usePause(SHOWN_MS);

  function onRefresh() {
    setRefreshing(true);
    reload();
    pause.start(() => setRefreshing(false));
  }

  return { refreshing, onRefresh };
}
