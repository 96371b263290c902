import { renderUi } from '@test/renderUi';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Button } from 'react-native';
import type { Outcome } from '@/stores/core/request';
import { hideToast } from '@/utils/toast';
import { useUndoToast } from './useUndoToast';

function start(outcome: Outcome<null> = { status: 'fulfilled', data: null }) {
  const calls: string[] = [];
  const commit = async () => {
    calls.push('commit');
    return outcome;
  };
  function Line() {
    const offerUndo = useUndoToast();
    const restore = () => calls.push('restore');
    return (
      <Button
        title="Delete"
        onPress={() => offerUndo({ text1: 'Removed', visibilityTime: 3000, commit, restore })}
      />
    );
  }
  const view = renderUi(<Line />);
  fireEvent.press(screen.getByText('Delete'));
  return { ...view, calls };
}

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => void jest.useFakeTimers());
afterEach(() => act(hideToast));

test('a second action commits the first, and can itself be undone', async () => {
  const { calls } = start();
  fireEvent.press(screen.getByText('Delete'));
  fireEvent.press(screen.getByText('UNDO'));
  await wait(5000);
  expect(calls).toEqual(['commit', 'restore']);
});

test('closing the screen commits', () => {
  const { calls, unmount } = start();
  unmount();
  expect(calls).toEqual(['commit']);
});

test('a commit that fails restores the line and says so', async () => {
  const { calls } = start({ status: 'rejected', failure: { message: 'Bag is locked', reason: 'Refused' } });
  await wait(3000);
  expect(calls).toEqual(['commit', 'restore']);
  expect(screen.getByText('Bag is locked')).toBeOnTheScreen();
});
