import { act, render, screen } from '@testing-library/react-native';
import { FlashSaleCounter } from './FlashSaleCounter';

const DAY = 86_400_000;

afterEach(() => jest.useRealTimers());

test.each([
  ['once its target has passed', 2500, 1],
  ['not a whole day before it', DAY + 2000, 0],
])('the countdown refreshes %s', (_, ahead, calls) => {
  jest.useFakeTimers();
  const end = Date.now() + ahead;
  // The back end still calls a sale live until its last moment.
  const onRefresh = jest.fn(() => expect(Date.now()).toBeGreaterThanOrEqual(end));
  render(<FlashSaleCounter date={new Date(end).toISOString()} onRefresh={onRefresh} />);
  for (let second = 0; second < 5; second++) act(() => jest.advanceTimersByTime(1000));
  expect(onRefresh).toHaveBeenCalledTimes(calls);
});

test('the hours of whole days count: a sale in 25 hours is not said to start in one', () => {
  jest.useFakeTimers();
  render(<FlashSaleCounter date={new Date(Date.now() + DAY + 3_600_000).toISOString()} />);
  expect(screen.getByText('25 : 00 : 00')).toBeTruthy();
});
