import type { ReactNode } from 'react';
import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { InOrder } from '@/components';
import { useMeasuredHeight } from '@/hooks/useMeasuredHeight';
import { type Scroller, useScrollHandle } from '@/hooks/useScrollHandle';
import { Colors, CustomSpacing } from '@/theme';

/** Keeps `bar` at the top once `blocks` have scrolled away. A list can pin its rows, but no part of its header. */
export function usePinnedBar(blocks: ReactNode, bar: ReactNode) {
  const [blocksHeight, measured] = useMeasuredHeight();
  const [isPinned, setPinned] = useState(false);
  const list = useRef<Scroller>(null);
  const scrollHandle = useScrollHandle(list);

  return {
    list: {
      ref: (mounted: Scroller | null) => {
        list.current = mounted;
      },
      header: (
        <InOrder>
          <View {...measured}>{blocks}</View>
          <View aria-hidden={isPinned}>{bar}</View>
        </InOrder>
      ),
      scrollEventThrottle: 16,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        setPinned(nativeEvent.contentOffset.y > blocksHeight),
      // The tab bar lies over the page.
      bottomSpace: CustomSpacing(120),
    },
    pinned: isPinned && (
      <View {...scrollHandle} style={styles.pinned}>
        {bar}
      </View>
    ),
  };
}

const styles = StyleSheet.create({
  pinned: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: Colors.WHITE,
    boxShadow: `0 1px 4px ${Colors.BLACK_20}`,
  },
});
