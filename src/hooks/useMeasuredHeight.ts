import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** The height of the view that is given the handler as its `onLayout`; zero until it is laid out. */
export function useMeasuredHeight() {
  const [height, setHeight] = useState(0);
  const onLayout = useCallback((event: LayoutChangeEvent) => setHeight(event.nativeEvent.layout.height), []);
  return [height, onLayout] as const;
}
