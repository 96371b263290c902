import { useMemo } from 'react';
import { scrollDragProps } from '@/platform/scrollDrag';
import { useStores } from '@/stores/useStores';

/** Properties for a page's scroller, so that dragging it pauses the campaign videos on it. */
export function usePauseVideosOnDrag() {
  const { campaign } = useStores().shopStore;
  return useMemo(() => scrollDragProps((isDragging) => campaign.toggleVideoPlayback(isDragging)), [campaign]);
}
