import { useState } from 'react';
import { usePause } from './usePause';

/** A flag that `raise` sets and that falls by itself `ms` after the last call. */
export function useMoment(ms: number) {
  const [isUp, setUp] = useState(false);
  const pause = usePause(ms);

  function raise() {
    setUp(true);
    pause.start(() => setUp(false));
  }

  return [isUp, raise] as const;
}
