import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStableCallback } from './useStableCallback';

/** Loads on each focus what is not held yet: first of all, and again after a failure. */
export function useWhileMissing(isHeld: boolean, load: () => unknown) {
  const ensure = useStableCallback(() => {
    if (!isHeld) load();
  });
  useFocusEffect(useCallback(() => ensure(), [ensure]));
}
