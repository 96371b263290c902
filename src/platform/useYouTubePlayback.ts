import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { YouTubePlayerProps, YouTubeState } from './YouTubePlayer';

/**
 * A player plays as its owner wants it, or else as its own buttons left it, but never behind another screen. Back in
 * front it goes on, unless the user had paused it. The owner is not told of the pause in between.
 */
export function useYouTubePlayback({
  play,
  onChangeState,
}: Pick<YouTubePlayerProps, 'play' | 'onChangeState'>) {
  const isInFront = useIsFocused();
  const isOwned = play !== undefined;
  const isStopped = useRef(!isOwned);
  const [staysStopped, setStaysStopped] = useState(!isOwned);
  const plays = isInFront && play !== false && !staysStopped;

  const release = useCallback(() => {
    isStopped.current = false;
    setStaysStopped(false);
  }, []);

  // The owner's new wish outdoes what the user did before.
  useEffect(() => {
    if (play !== undefined) release();
  }, [play, release]);

  // Only now: an order that followed each report at once could chase the player's echoes for ever.
  useFocusEffect(useCallback(() => () => setStaysStopped(isStopped.current), []));

  return {
    play: plays,
    onChangeState(state: YouTubeState) {
      if (!isInFront) return;
      if (state === 'playing') release();
      else if (plays && (state === 'paused' || state === 'ended')) isStopped.current = true;
      onChangeState?.(state);
    },
  };
}
