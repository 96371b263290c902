import { hasDateTimePassed, isTimeElapsed } from './dateUtils';
import { noteServerTime, serverNow } from './serverTime';

afterEach(() => jest.useRealTimers());

test('a fast clock is corrected by the quickest answer, a slow one not', () => {
  jest.useFakeTimers({ now: Date.parse('2026-01-01T10:45:00Z') });
  const now = () => new Date(serverNow()).toISOString().slice(11, 16);
  expect(now()).toBe('10:45');
  noteServerTime(undefined);
  noteServerTime('Thu, 01 Jan 2026 09:58:00 GMT');
  expect(now()).toBe('09:58');
  noteServerTime('Thu, 01 Jan 2026 10:00:00 GMT');
  noteServerTime('Thu, 01 Jan 2026 09:59:00 GMT');
  expect(now()).toBe('10:00');
  expect(hasDateTimePassed('2026-01-01T10:30:00Z')).toBe(false);
  expect(isTimeElapsed('2026-01-01T09:30:00Z', 31)).toBe(false);
  noteServerTime('Thu, 01 Jan 2026 12:00:00 GMT');
  expect(now()).toBe('10:45');
});
