import { useMemo } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { dragStartProps } from '@/platform/dragStart';
import { useStableCallback } from './useStableCallback';

type LoadMore = (() => unknown) | null;

function useEnd(rows: number, loadMore: LoadMore = null) {
  // Other rows have another end.
  const end = useMemo(() => ({ isReached: false }), [rows]);
  const ask = useStableCallback(() => {
    end.isReached = true;
    loadMore?.();
  });
  const askAgain = useStableCallback(() => end.isReached && ask());
  const dragging = useMemo(() => dragStartProps(askAgain), [askAgain]);
  return { end, ask, dragging };
}

/**
 * Properties that make a list ask for further rows at its end, and again with each drag while none have come: it
 * reports its end only once while it rests there. `loadMore` must mind that a page may be on its way already.
 * What `hasFailed` waits for that drag, because a short list takes a notice that comes and goes for another end.
 */
export function useEndReached(rows: number, loadMore?: LoadMore, hasFailed = () => false) {
  const { end, ask, dragging } = useEnd(rows, loadMore);
  function onEndReached() {
    if (hasFailed()) end.isReached = true;
    else ask();
  }
  return { ...dragging, onEndReached };
}

const isAtEnd = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) =>
  contentSize.width - layoutMeasurement.width - contentOffset.x < layoutMeasurement.width;

/**
 * The same for a sideways `FlatList`. That takes each change of its length for another end, such as the spinner that
 * comes and goes with a failing page, so a report counts only once the user has been elsewhere.
 */
export function useRailEnd(rows: number, loadMore?: LoadMore) {
  const { end, ask, dragging } = useEnd(rows, loadMore);
  return {
    ...dragging,
    onEndReached: () => end.isReached || ask(),
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      if (!isAtEnd(nativeEvent)) end.isReached = false;
    },
  };
}
