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

test("a burst makes one call with the quantity on show, and drops no other line's; an opposite press takes it back", () => {
  jest.useFakeTimers();
  const [onIncrease, onDecrease] = [jest.fn(), jest.fn()];
  render(
    <>
      <Counter isAvailable max={9} value={1} {...{ onIncrease, onDecrease }} />
      <Counter isAvailable max={9} value={4} {...{ onIncrease, onDecrease }} />
    </>,
  );
  for (const plus of screen.getAllByLabelText('Increase quantity')) {
    fireEvent.press(plus);
    fireEvent.press(plus);
  }
  jest.advanceTimersByTime(500);
  expect(onIncrease.mock.calls).toEqual([[1], [4]]);

  // The last unit must not leave the bag for a "+" that was put right.
  for (const name of ['Increase quantity', 'Decrease quantity'])
    for (const step of screen.getAllByLabelText(name)) fireEvent.press(step);
  jest.advanceTimersByTime(500);
  expect([onIncrease.mock.calls.length, onDecrease.mock.calls.length]).toEqual([2, 0]);
  jest.useRealTimers();
});
