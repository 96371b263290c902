import { useCallback, useLayoutEffect, useRef } from 'react';

/** A function that never changes and always runs the latest `callback`. Not for calls during a render. */
export function useStableCallback<Args extends unknown[], Result>(callback: (...args: Args) => Result) {
  const latest = useRef(callback);
  useLayoutEffect(() => {
    latest.current = callback;
  });
  return useCallback((...args: Args) => latest.current(...args), []);
}
