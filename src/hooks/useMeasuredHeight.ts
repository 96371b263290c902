import { useState } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';
import { measureHeight } from '@/platform/measureHeight';

/** The height of the view that the properties are spread on. It is known in the view's first frame. */
export function useMeasuredHeight() {
  const [height, setHeight] = useState(0);
  const [measured] = useState(() => ({
    ref(view: View | null) {
      if (view) measureHeight(view, setHeight);
    },
    onLayout: (event: LayoutChangeEvent) => setHeight(event.nativeEvent.layout.height),
  }));
  return [height, measured] as const;
}
