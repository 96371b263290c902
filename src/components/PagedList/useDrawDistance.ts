import { useDeferredValue } from 'react';
import { Platform } from 'react-native';

// The list's own defaults. It keeps the last distance it was given, so they have to be spelled out.
const DRAW_DISTANCE = Platform.select({ web: 500, default: 250 });

/** A list's `drawDistance`: the first rows in view are drawn before those around them are mounted. */
export const useDrawDistance = (hasRows: boolean) => (useDeferredValue(hasRows, false) ? DRAW_DISTANCE : 0);
