import { act, renderHook } from '@testing-library/react-native';
import { useCountdown, useHasPassed } from './useCountdown';

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('counts down, follows a new target at once and rests at zero', () => {
  jest.useFakeTimers({ now: new Date('2026-01-01T00:00:00Z') });
  const { result, rerender } = renderHook((target: string) => useCountdown(target), {
    initialProps: '2026-04-11T15:04:05Z',
  });
  wait(1000);
  expect(result.current).toEqual([100, 15, '04', '04']);

  rerender('2026-01-01T00:00:03Z');
  expect(result.current).toEqual(['00', '00', '00', '02']);
  wait(5000);
  expect(result.current).toEqual(['00', '00', '00', '00']);

  rerender('soon');
  expect(result.current).toEqual(['00', '00', '00', '00']);
});

test('what waits for a moment is not drawn again until it has come', () => {
  jest.useFakeTimers({ now: 0 });
  const draws: boolean[] = [];
  renderHook(() => draws.push(useHasPassed(3000)));
  for (let second = 0; second < 6; second += 1) wait(1000);
  expect(draws).toEqual([false, true]);
});
