import { useLayoutEffect } from 'react';
import { useStableCallback } from './useStableCallback';

/** Runs once, before the first paint, so that what a store holds from an earlier page never shows. */
export function useFirstShow(action: () => unknown) {
  const run = useStableCallback(action);
  useLayoutEffect(() => {
    run();
  }, [run]);
}
