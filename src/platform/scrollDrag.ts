import type { ScrollViewProps } from 'react-native';

type DragProps = Pick<ScrollViewProps, 'onScroll' | 'onScrollBeginDrag' | 'onScrollEndDrag'>;

/** Properties that make a scroller report when the user starts and stops dragging it. */
export const scrollDragProps = (report: (isDragging: boolean) => void): DragProps => ({
  onScrollBeginDrag: () => report(true),
  onScrollEndDrag: () => report(false),
});
