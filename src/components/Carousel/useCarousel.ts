import { useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useScrollEnd } from '@/hooks/useScrollEnd';
import { useStableCallback } from '@/hooks/useStableCallback';
import type { RailList } from '@/platform/RailList';
import { dimensions } from '@/theme';

export interface CarouselBehaviour {
  noAutoScroll?: boolean;
  /** In milliseconds. An item's own `duration`, in seconds, overrides it. */
  autoScrollDelay?: number;
  paused?: boolean;
  /** Already scaled. */
  cardWidth?: number;
  /** Counts the active index in cards half as wide as `cardWidth`. */
  isListItem?: boolean;
  /** The active index at first. It does not move the list: `handleFootrOnPress` does. */
  onIndexActive?: number;
  /** Told the active index at first and after every change. */
  checkActiveIndex?: (index: number) => void;
  /** Told the index at the end of every scroll, and on every selection. */
  onIndexChange?: (index: number) => void;
}

const secondsOf = (item: unknown) =>
  typeof item === 'object' && item !== null && 'duration' in item ? Number(item.duration) : 0;

export function useCarousel<Item>(
  items: readonly Item[],
  {
    noAutoScroll,
    autoScrollDelay = 4000,
    paused,
    cardWidth = dimensions.screenWidth,
    isListItem,
    onIndexActive = 0,
    checkActiveIndex,
    onIndexChange,
  }: CarouselBehaviour,
) {
  const list = useRef<RailList<Item>>(null);
  const [activeIndex, setActiveIndex] = useState(onIndexActive);
  const [footerIndex, setFooterIndex] = useState(onIndexActive);
  const [isHeld, setIsHeld] = useState(false);

  const report = useStableCallback((index: number) => checkActiveIndex?.(index));
  useEffect(() => {
    report(activeIndex);
  }, [activeIndex, report]);

  const scrollTo = useStableCallback((index: number) =>
    list.current?.scrollToOffset({ offset: index * cardWidth, animated: true }),
  );

  const count = items.length;
  const period = secondsOf(items[activeIndex]) * 1000 || autoScrollDelay;
  const advances = !noAutoScroll && !paused && !isHeld && count > 1;
  useEffect(() => {
    if (!advances) return;
    const timer = setInterval(() => scrollTo(activeIndex >= count - 1 ? 0 : activeIndex + 1), period);
    return () => clearInterval(timer);
  }, [advances, activeIndex, count, period, scrollTo]);

  const awaitScrollEnd = useScrollEnd(() => {
    if (noAutoScroll) setFooterIndex(activeIndex);
    onIndexChange?.(activeIndex);
  });

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const step = isListItem ? cardWidth / 2 : cardWidth;
    setActiveIndex(Math.max(0, Math.round(nativeEvent.contentOffset.x / step)));
    awaitScrollEnd();
  }

  function select(index: number) {
    setActiveIndex(index);
    setFooterIndex(index);
    onIndexChange?.(index);
    scrollTo(index);
  }

  return {
    activeIndex,
    footerIndex,
    select,
    listProps: {
      ref: list,
      onScroll,
      onScrollBeginDrag: () => setIsHeld(true),
      onScrollEndDrag: () => setIsHeld(false),
      getItemLayout: (_: unknown, index: number) => ({ index, length: cardWidth, offset: cardWidth * index }),
    },
  };
}
