import { useMemo, useState } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';
import { measureHeight } from '@/platform/measureHeight';

/**
 * The height of the view that the properties are spread on. It is known in the view's first frame, and in the first one
 * after each change of `occasion`.
 */
export function useMeasuredHeight(occasion?: unknown) {
  const [height, setHeight] = useState(0);
  const measured = useMemo(
    () => ({
      ref(view: View | null) {
        if (view) measureHeight(view, setHeight);
      },
      onLayout: (event: LayoutChangeEvent) => setHeight(event.nativeEvent.layout.height),
    }),
    [occasion],
  );
  return [height, measured] as const;
}
