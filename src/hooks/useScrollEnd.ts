import { useCallback, useEffect, useRef } from 'react';
import { useStableCallback } from './useStableCallback';

const QUIET_MS = 150;

/**
 * Gives a function to call on every scroll event; `onEnd` runs once they stop. The platforms' own
 * end event misses scrolls made by code on Android, and every scroll in a browser.
 */
export function useScrollEnd(onEnd: () => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const end = useStableCallback(onEnd);
  useEffect(() => () => clearTimeout(timer.current), []);
  return useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(end, QUIET_MS);
  }, [end]);
}
