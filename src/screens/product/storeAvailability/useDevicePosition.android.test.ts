import { phone } from '@test/native/phone';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { useDevicePosition } from './useDevicePosition';

test('a return to the app never asks again, but takes up a permission given in the settings', async () => {
  const subscribe = jest.spyOn(AppState, 'addEventListener');
  async function leaveAndReturn() {
    for (const state of ['background', 'active'] as const) {
      AppState.currentState = state;
      await act(async () => subscribe.mock.lastCall?.[1](state));
    }
  }
  phone.permissions.location = 'denied';
  const { result } = renderHook(useDevicePosition);
  await waitFor(() => expect(result.current.isRefused).toBe(true));

  await leaveAndReturn();
  expect(phone.prompts).toEqual(['location']);

  phone.permissions.location = 'granted';
  await leaveAndReturn();
  await waitFor(() => expect(result.current.position).toEqual(phone.position));
});
