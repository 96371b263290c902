import { useNavigation } from '@react-navigation/native';
import { renderUi } from '@test/renderUi';
import { act } from '@testing-library/react-native';
import type { Outcome } from '@/stores/core/request';
import type { Navigation } from '@/types/navigation';
import { useReads } from './useReads';

test('reads that keep taking each other’s place end in a way to try again', async () => {
  const start = jest.fn(async (): Promise<Outcome<unknown>> => ({ status: 'ignored' }));
  const seen: { reads?: ReturnType<typeof useReads> } = {};
  function Page() {
    seen.reads = useReads(() => [start()]);
    return null;
  }
  renderUi(<Page />);
  await act(async () => {});
  expect(seen.reads?.hasFailed).toBe(true);
  expect(start).toHaveBeenCalledTimes(2);
});

test('it reads again until all has arrived: at once when superseded, else on each focus', async () => {
  const failure: Outcome<unknown> = { status: 'rejected', failure: { reason: 'Network Error' } };
  const endings: Outcome<unknown>[] = [{ status: 'ignored' }, failure, { status: 'fulfilled', data: 1 }];
  const start = jest.fn(async () => endings.shift() ?? failure);
  const seen: { reads?: ReturnType<typeof useReads>; navigation?: Navigation } = {};
  function Page() {
    seen.navigation = useNavigation();
    seen.reads = useReads(() => [start()]);
    return null;
  }
  renderUi(<Page />, { routes: ['BagScreen'] });
  expect(seen.reads?.isReading).toBe(true);
  await act(async () => {});
  expect(seen.reads?.hasFailed).toBe(true);

  for (const _visit of [1, 2]) {
    await act(async () => seen.navigation?.navigate('BagScreen'));
    await act(async () => seen.navigation?.goBack());
  }
  expect(seen.reads).toMatchObject({ isReading: false, hasFailed: false });
  expect(start).toHaveBeenCalledTimes(3);
});
