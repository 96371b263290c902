import { debounce } from './debounce';

test('a call from anywhere drops the pending one and starts the wait anew', () => {
  jest.useFakeTimers();
  const ran: string[] = [];
  debounce(() => ran.push('search'), 500);
  jest.advanceTimersByTime(100);
  debounce(() => ran.push('quantity'), 500);
  jest.advanceTimersByTime(499);
  expect(ran).toEqual([]);
  jest.advanceTimersByTime(1);
  expect(ran).toEqual(['quantity']);
  jest.useRealTimers();
});
