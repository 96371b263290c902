import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStableCallback } from './useStableCallback';

/**
 * Loads on each focus what is not held yet: first of all, and again after a failure. A sheet takes no focus from its
 * screen, so its being open can be given as a further `occasion`.
 */
export function useWhileMissing(isHeld: boolean, load: () => unknown, occasion?: unknown) {
  const ensure = useStableCallback(() => {
    if (!isHeld) load();
  });
  useFocusEffect(useCallback(() => ensure(), [ensure, occasion]));
}
