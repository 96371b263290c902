import { useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

/** Follows a list's offset without redrawing its page. */
export function useScrollOffset(onOffset?: (offset: number) => void) {
  const [scrollY] = useState(() => new Animated.Value(0));

  function onScroll({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) {
    scrollY.setValue(contentOffset.y);
    onOffset?.(contentOffset.y);
  }
  return { scrollY, onScroll };
}
