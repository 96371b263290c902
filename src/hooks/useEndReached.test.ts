import { renderHook } from '@testing-library/react-native';
import type { ScrollViewProps } from 'react-native';
import { useRailEnd } from './useEndReached';

test('a rail asks once at its end, again with each drag there, and when it comes back to it', () => {
  const loadMore = jest.fn();
  const { result, rerender } = renderHook(({ rows }: { rows: number }) => useRailEnd(rows, loadMore), {
    initialProps: { rows: 16 },
  });
  const asked = (act: () => unknown) => {
    loadMore.mockClear();
    act();
    return loadMore.mock.calls.length;
  };
  const drag = () => (result.current as ScrollViewProps).onScrollBeginDrag?.({} as never);
  const reachEnd = () => result.current.onEndReached();
  const scrollTo = (x: number) =>
    result.current.onScroll({
      nativeEvent: { contentOffset: { x }, contentSize: { width: 2000 }, layoutMeasurement: { width: 300 } },
    } as never);

  expect([drag, reachEnd, reachEnd, drag].map(asked)).toEqual([0, 1, 0, 1]);
  scrollTo(0);
  expect([drag, reachEnd].map(asked)).toEqual([0, 1]);
  rerender({ rows: 32 });
  expect([drag, reachEnd].map(asked)).toEqual([0, 1]);
});
