import { phone } from '@test/native/phone';
import { getVideoDuration } from './videoDuration';

test('a length is in seconds, 0 when unknown, and a failure when the video cannot be opened', async () => {
  phone.videos = { banner: 15, unknown: -1, live: Number.POSITIVE_INFINITY };
  expect(await Promise.all(['banner', 'unknown', 'live'].map(getVideoDuration))).toEqual([15, 0, 0]);
  await expect(getVideoDuration('gone')).rejects.toThrow();
});
