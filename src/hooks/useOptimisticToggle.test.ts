import { act, renderHook } from '@testing-library/react-native';
import type { Outcome } from '@/stores/core/request';
import { useOptimisticToggle } from './useOptimisticToggle';

const DONE = { status: 'fulfilled', data: null } as const;
const FAILED = { status: 'rejected', failure: { reason: 'Offline' } } as const;

function start() {
  const hook = renderHook(useOptimisticToggle, { initialProps: { id: 'a', value: false, count: 3 } });
  const answers: ((outcome: Outcome<null>) => void)[] = [];
  const press = () =>
    act(() => void hook.result.current.toggle(() => new Promise((answer) => answers.push(answer))));
  const answer = (outcome: Outcome<null>) => act(async () => answers.shift()?.(outcome));
  return { ...hook, answers, press, answer };
}

test('flips at once, sends one request at a time and returns to the last confirmed state', async () => {
  const { result, answers, press, answer } = start();
  press();
  press();
  expect(answers).toHaveLength(1);
  await answer(DONE);
  expect(result.current).toMatchObject({ isOn: true, count: 4 });

  press();
  expect(result.current).toMatchObject({ isOn: false, count: 3 });
  await answer(FAILED);
  expect(result.current).toMatchObject({ isOn: true, count: 4 });
});

test('neither counts a flip twice once the record knows it, nor carries it to another item', async () => {
  const { result, rerender, press, answer } = start();
  press();
  await answer(DONE);
  rerender({ id: 'a', value: true, count: 4 });
  expect(result.current).toMatchObject({ isOn: true, count: 4 });

  press();
  rerender({ id: 'b', value: true, count: 1 });
  expect(result.current).toMatchObject({ isOn: true, count: 1 });
});
