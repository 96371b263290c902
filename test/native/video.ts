/*
 * Imitates a video player that reports on the next tick either the duration that phone.videos
 * lists for its address or a load error. Playback itself only flips a flag.
 */
import { EventEmitter } from 'node:events';
import { useMemo } from 'react';
import { phone } from './phone';

export function createVideoPlayer(url: string) {
  const events = new EventEmitter();
  const duration = phone.videos[url];
  // Deferred so that the caller can attach listeners to the returned player first; an event sent
  // at once would reach nobody.
  process.nextTick(() =>
    duration === undefined
      ? events.emit('statusChange', { status: 'error', error: { message: 'No such video' } })
      : events.emit('sourceLoad', { duration }),
  );

  const player = {
    source: url,
    playing: false,
    play: () => Object.assign(player, { playing: true }),
    pause: () => Object.assign(player, { playing: false }),
    // Releasing before the next tick also silences the load event still to come.
    release: () => events.removeAllListeners(),
    addListener(name: string, listener: () => void) {
      events.on(name, listener);
      return { remove: () => events.off(name, listener) };
    },
  };
  return player;
}

/**
 * Renders with the same address keep one player and its listeners; a new address makes a new one.
 */
export const useVideoPlayer = (url: string) => useMemo(() => createVideoPlayer(url), [url]);

export const VideoView = 'VideoView';
