import { act, render } from '@testing-library/react-native';
import { FlashSaleCounter } from './FlashSaleCounter';

const DAY = 86_400_000;

afterEach(() => jest.useRealTimers());

test.each([
  ['once at its target', 2000, 1],
  ['not a whole day before it', DAY + 2000, 0],
])('the countdown refreshes %s', (_, ahead, calls) => {
  jest.useFakeTimers();
  const onRefresh = jest.fn();
  render(<FlashSaleCounter date={new Date(Date.now() + ahead).toISOString()} onRefresh={onRefresh} />);
  for (let second = 0; second < 5; second++) act(() => jest.advanceTimersByTime(1000));
  expect(onRefresh).toHaveBeenCalledTimes(calls);
});
