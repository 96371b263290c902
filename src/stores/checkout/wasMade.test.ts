import type { ApiFailure } from '@/types/api';
import { wasMade } from './wasMade';

const TIMEOUT = { reason: 'timeout of 30000ms exceeded' };
const NO_ANSWER = { reason: 'Network Error' };

test.each<[string, ApiFailure, (seconds: number) => boolean | undefined, boolean | undefined, number]>([
  ['a service that is still at work is waited for', TIMEOUT, (seconds) => seconds > 20, true, 21],
  ['after a timeout, half a minute without a change is a no', TIMEOUT, () => false, false, 30],
  ['a request that never arrived is soon a no', NO_ANSWER, () => false, false, 3],
  ['a breakdown that was answered is a no at once', { ...NO_ANSWER, status: 500 }, () => false, false, 0],
  ['nobody can tell', NO_ANSWER, () => undefined, undefined, 30],
])('%s', async (_, failure, look, expected, after) => {
  jest.useFakeTimers();
  const start = Date.now();
  const seconds = () => (Date.now() - start) / 1000;
  const end = wasMade(failure, async () => look(seconds())).then((made) => [made, seconds()]);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await end).toEqual([expected, after]);
  jest.useRealTimers();
});
