import { useEffectEvent, useLayoutEffect } from 'react';

/** Runs once, before the first paint, so that what a store holds from an earlier page never shows. */
export function useFirstShow(action: () => unknown) {
  const run = useEffectEvent(action);
  useLayoutEffect(() => {
    run();
  }, []);
}
