import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { useAppLifecycle } from './useAppLifecycle';

test('the value changes once for each move between foreground and background', () => {
  const subscribe = jest.spyOn(AppState, 'addEventListener');
  const { result } = renderHook(useAppLifecycle);

  const values = (['inactive', 'background', 'active'] as const).map((state) => {
    AppState.currentState = state;
    act(() => subscribe.mock.lastCall?.[1](state));
    return result.current;
  });
  expect(values).toEqual([true, false, true]);
});
