import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView, View } from 'react-native';

const END_REACH = 300;

/** Jumps within the page, and tells once when the reader nears its end. */
export function usePageScroll(onEndReached: () => void) {
  const list = useRef<ScrollView>(null);
  const aboveReviews = useRef<View>(null);
  const [hasReachedEnd, setReachedEnd] = useState(false);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    if (hasReachedEnd || contentSize.height - contentOffset.y - layoutMeasurement.height > END_REACH) return;
    setReachedEnd(true);
    onEndReached();
  }

  return {
    list,
    aboveReviews,
    hasReachedEnd,
    onScroll,
    toTop: () => list.current?.scrollTo({ y: 0 }),
    toReviews: () =>
      aboveReviews.current?.measure((_x, _y, _width, height) => list.current?.scrollTo({ y: height })),
  };
}
