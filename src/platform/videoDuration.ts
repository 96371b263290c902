import { createVideoPlayer } from 'expo-video';

const TIMEOUT_MS = 10000;

/** In seconds, as the player reports it. Fails when the video cannot be opened. */
export function readVideoDuration(url: string) {
  const player = createVideoPlayer(url);
  let timer: ReturnType<typeof setTimeout>;

  return new Promise<number>((resolve, reject) => {
    timer = setTimeout(() => reject(new Error('The video did not load in time')), TIMEOUT_MS);
    player.addListener('sourceLoad', ({ duration }) => resolve(duration));
    player.addListener('statusChange', ({ error }) => error && reject(new Error(error.message)));
  }).finally(() => {
    clearTimeout(timer);
    player.release();
  });
}
