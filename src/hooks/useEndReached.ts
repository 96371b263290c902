import { useMemo } from 'react';
import { dragStartProps } from '@/platform/dragStart';
import { useStableCallback } from './useStableCallback';

/**
 * Properties that make a list ask for further rows at its end: once for the rows it holds, and again with each
 * drag while none have come. So a failed page is neither forgotten nor asked for without end. `onEndReached` is
 * called too often rather than too seldom; a pager's `loadMore` minds that itself.
 */
export function useEndReached(rows: number, onEndReached?: (() => unknown) | null) {
  // Other rows have another end.
  const end = useMemo(() => ({ isReached: false }), [rows]);
  const ask = useStableCallback(() => onEndReached?.());
  const handleDrag = useStableCallback(() => end.isReached && ask());
  const dragging = useMemo(() => dragStartProps(handleDrag), [handleDrag]);

  return {
    ...dragging,
    onEndReached() {
      if (end.isReached) return;
      end.isReached = true;
      ask();
    },
  };
}
