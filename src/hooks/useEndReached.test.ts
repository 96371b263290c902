import { renderHook } from '@testing-library/react-native';
import type { ScrollViewProps } from 'react-native';
import { useEndReached } from './useEndReached';

test('the end is told once for the same rows, and again with each drag', () => {
  const loadMore = jest.fn();
  const { result, rerender } = renderHook(({ rows }: { rows: number }) => useEndReached(rows, loadMore), {
    initialProps: { rows: 16 },
  });
  const drag = () => (result.current as ScrollViewProps).onScrollBeginDrag?.({} as never);

  drag();
  expect(loadMore).toHaveBeenCalledTimes(0);
  result.current.onEndReached();
  rerender({ rows: 16 });
  result.current.onEndReached();
  expect(loadMore).toHaveBeenCalledTimes(1);
  drag();
  expect(loadMore).toHaveBeenCalledTimes(2);

  rerender({ rows: 32 });
  drag();
  expect(loadMore).toHaveBeenCalledTimes(2);
  result.current.onEndReached();
  expect(loadMore).toHaveBeenCalledTimes(3);
});
