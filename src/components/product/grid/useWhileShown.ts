import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/**
 * Holds a value back while its view is hidden under another screen. Such a view measures zero,
 * and a list that lays out new rows then stays blank when it returns.
 */
export function useWhileShown<Value>(value: Value) {
  const [isHidden, setHidden] = useState(false);
  const [shown, setShown] = useState(value);
  if (!isHidden && shown !== value) setShown(value);

  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setHidden(nativeEvent.layout.width === 0);
  return [isHidden ? shown : value, onLayout] as const;
}
