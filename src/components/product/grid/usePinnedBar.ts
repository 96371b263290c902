import { useMemo, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { useMeasuredHeight } from '@/hooks/useMeasuredHeight';
import { useStableCallback } from '@/hooks/useStableCallback';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/**
 * Lays a bar over a list, under the list's header, and stops it at the top. The list's own sticky rows
 * are drawn a second time while they stick, which would give a sort bar two states. Where the header ends is
 * known in the frame in which `isWaiting` ends.
 */
export function usePinnedBar(isWaiting: boolean, onScroll?: (event: ScrollEvent) => void) {
  const [offset] = useState(() => new Animated.Value(0));
  const [headerHeight, measuredHeader] = useMeasuredHeight(isWaiting);
  const [height, measuredBar] = useMeasuredHeight(isWaiting);
  const listener = useStableCallback((event: ScrollEvent) => onScroll?.(event));

  const follow = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
        useNativeDriver: true,
        listener,
      }),
    [offset, listener],
  );

  const style = useMemo(() => {
    const translateY = offset.interpolate({
      inputRange: [-1, headerHeight],
      outputRange: [headerHeight + 1, 0],
      extrapolateRight: 'clamp',
    });
    return { transform: [{ translateY }] };
  }, [offset, headerHeight]);

  return { height, style, measuredBar, measuredHeader, onScroll: follow };
}
