import { fireEvent, render, screen } from '@testing-library/react-native';
import { Counter } from './Counter';

test.each([
  [{ value: 2 }, true, true],
  [{ value: 1, min: 1 }, false, true],
  [{ value: 5 }, true, false],
  [{ value: 2, isFlashsaleError: true }, true, false],
  [{ value: 2, max: 0 }, false, false],
  [{ value: 2, isAvailable: false }, false, false],
  [{ value: 2, isLoading: true }, false, false],
])('with %j minus works: %p, plus works: %p', (props, minus, plus) => {
  render(<Counter isAvailable max={5} {...props} />);
  const disabled = screen.getAllByRole('button').map((button) => button.props.accessibilityState.disabled);
  expect(disabled).toEqual([!minus, !plus]);
});

test("a burst makes one call with the quantity on show, and drops no other line's", () => {
  jest.useFakeTimers();
  const onIncrease = jest.fn();
  render(
    <>
      <Counter isAvailable max={9} value={1} onIncrease={onIncrease} />
      <Counter isAvailable max={9} value={4} onIncrease={onIncrease} />
    </>,
  );
  for (const plus of screen.getAllByLabelText('Increase quantity')) {
    fireEvent.press(plus);
    fireEvent.press(plus);
  }
  jest.advanceTimersByTime(500);
  expect(onIncrease.mock.calls).toEqual([[1], [4]]);
  jest.useRealTimers();
});
