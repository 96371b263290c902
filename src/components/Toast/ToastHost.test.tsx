import { renderUi } from '@test/renderUi';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { noteTap } from '@/utils/doubleTap';
import { hideToast, showToast, type ToastOptions } from '@/utils/toast';
import { Text } from '../Text/Text';
import { ToastHost } from './ToastHost';

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

function raiseUndo(options?: Partial<ToastOptions>) {
  const calls: string[] = [];
  act(() =>
    showToast({
      type: 'successWithUndo',
      text1: 'Removed',
      visibilityTime: 5000,
      onPress: () => calls.push('undo'),
      onHide: () => calls.push('hide'),
      ...options,
    }),
  );
  return calls;
}

beforeEach(() => {
  jest.useFakeTimers();
  renderUi(<Text>Screen</Text>);
});
afterEach(() => act(hideToast));

test.each<[string, () => void, string[]]>([
  ['undone', () => fireEvent.press(screen.getByText('UNDO')), ['undo', 'hide']],
  ['left alone', () => wait(5000), ['hide']],
  ['replaced', () => act(() => showToast({ text1: 'Saved' })), ['hide']],
  ['hidden', () => act(hideToast), ['hide']],
])('a toast that is %s reports its end once', (_, end, expected) => {
  const calls = raiseUndo();
  wait(100);
  expect(calls).toEqual([]);
  end();
  expect(calls).toEqual(expected);
  wait(10_000);
  expect(calls).toEqual(expected);
});

test('offers no undo without an action', () => {
  raiseUndo({ onPress: undefined });
  expect(screen.getByText('Removed')).toBeOnTheScreen();
  expect(screen.queryByText('UNDO')).toBeNull();
});

test("takes the newest host's duration, and outlasts that host", () => {
  screen.rerender(<ToastHost visibilityTime={2000} />);
  const calls = raiseUndo({ visibilityTime: undefined });
  screen.rerender(<Text>Screen</Text>);
  wait(1999);
  expect(screen.getByText('Removed')).toBeOnTheScreen();
  wait(1);
  expect(calls).toEqual(['hide']);
});

test('the second half of the double tap that raised it does not undo, but a later press without a touch does', () => {
  const calls = raiseUndo();
  for (const tap of [
    { pageX: 1, pageY: 1, timestamp: 1000 },
    { pageX: 2, pageY: 1, timestamp: 1200 },
  ])
    noteTap(tap);
  fireEvent.press(screen.getByText('UNDO'));
  expect(calls).toEqual([]);
  wait(2000);
  fireEvent.press(screen.getByText('UNDO'));
  expect(calls).toEqual(['undo', 'hide']);
});
