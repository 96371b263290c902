import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useMemo } from 'react';
import { PanResponder } from 'react-native';
import { wheelProps } from '@/platform/mouseScrolling';

export type Scroller = Pick<FlashListRef<unknown>, 'getAbsoluteLastScrollOffset' | 'scrollToOffset'>;

const DRAG_THRESHOLD = 8;

/** Properties for a bar that lies over a list, so that a drag begun on it still scrolls the list. */
export function useScrollHandle(list: RefObject<Scroller | null>) {
  return useMemo(() => {
    const position = () => list.current?.getAbsoluteLastScrollOffset() ?? 0;
    const scrollTo = (offset: number) =>
      list.current?.scrollToOffset({ offset: Math.max(0, offset), animated: false });
    let start = 0;

    const { panHandlers } = PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dy) > Math.max(DRAG_THRESHOLD, Math.abs(dx)),
      onPanResponderGrant: () => {
        start = position();
      },
      onPanResponderMove: (_, { dy }) => scrollTo(start - dy),
      onPanResponderTerminationRequest: () => false,
    });
    return { ...panHandlers, ...wheelProps((distance) => scrollTo(position() + distance)) };
  }, [list]);
}
