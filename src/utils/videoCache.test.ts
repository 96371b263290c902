import { phone } from '@test/native/phone';
import { hostedAddress } from '@/assets/images/addresses';
import { getAsyncStorageData, removeAsyncStorageData } from './storageHelpers';
import { cachedVideoSource } from './videoCache';

const FUTURE = '2999-01-01T00:00:00Z';
const FILE = hostedAddress('default-avatar');

const queued = async () => JSON.parse((await getAsyncStorageData('deleteQueue')) || '[]');

beforeEach(async () => {
  phone.files.clear();
  await removeAsyncStorageData('deleteQueue');
});

test('keeps addresses with the same last part apart, and queues each file once', async () => {
  const first = await cachedVideoSource(`${FILE}?from=a/clip.mp4`, FUTURE);
  const second = await cachedVideoSource(`${FILE}?from=b/clip.mp4`, FUTURE);
  expect(await cachedVideoSource(`${FILE}?from=a/clip.mp4`, FUTURE)).toBe(first);
  expect(first).not.toBe(second);
  expect(first).toMatch(/^file:.*\.png$/);
  expect(await queued()).toEqual(
    [first, second].map((filePath) => ({ filePath, timestamp: Date.parse(FUTURE) })),
  );
});

test.each([
  ['a failed download', hostedAddress('missing'), FUTURE],
  ['an expired banner', FILE, '2001-01-01T00:00:00Z'],
])('plays %s from its address and keeps nothing', async (_, url, expiredAt) => {
  expect(await cachedVideoSource(url, expiredAt)).toBe(url);
  expect(phone.files.size).toBe(0);
  expect(await queued()).toEqual([]);
});
