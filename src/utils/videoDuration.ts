import { readVideoDuration } from '@/platform/videoDuration';

/** In seconds, 0 when unknown. Fails when the video cannot be opened. */
export async function getVideoDuration(url: string) {
  const seconds = await readVideoDuration(url);
  return Number.isFinite(seconds) && seconds > 0 ? seconds : 0;
}
