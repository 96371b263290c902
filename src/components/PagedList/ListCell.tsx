import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useStableCallback } from '@/hooks/useStableCallback';

/**
 * A list's `CellRendererComponent`. A browser reports a row's size a moment after it has measured it. By then the list
 * may have lost rows, and throws if the report names a place that is gone rather than the one the row has now.
 */
export const ListCell = ({ onLayout, ...cell }: ComponentProps<typeof View>) => (
  <View {...cell} onLayout={useStableCallback((event) => onLayout?.(event))} />
);
