import { phone } from '@test/native/phone';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { useDevicePosition } from './useDevicePosition';

const subscribe = jest.spyOn(AppState, 'addEventListener');

async function leaveAndReturn() {
  for (const state of ['background', 'active'] as const) {
    AppState.currentState = state;
    await act(async () => subscribe.mock.lastCall?.[1](state));
  }
}

// Asked at each return, a user who has said no would never be left in peace. Android's prompt is such a return itself.
test('a return to the app never asks again, but takes up a permission given in the settings', async () => {
  phone.permissions = { location: 'denied', locationAlways: 'denied' };
  const { result } = renderHook(() => useDevicePosition());
  await waitFor(() => expect(result.current.status).toBe('refused'));
  const prompts = [...phone.prompts];

  await leaveAndReturn();
  expect(phone.prompts).toEqual(prompts);

  phone.permissions = { location: 'granted', locationAlways: 'denied' };
  await leaveAndReturn();
  await waitFor(() => expect(result.current.position).toEqual(phone.position));
  expect(phone.prompts).toEqual(prompts);
});

test('a return is told of a new place, not of a new reading or of none', async () => {
  const { result } = renderHook(() => useDevicePosition());
  await waitFor(() => expect(result.current.position).toBeDefined());
  const { position } = result.current;

  for (const reading of [{ latitude: -6.1955, longitude: 106.8231 }, null]) {
    phone.position = reading;
    await leaveAndReturn();
    expect(result.current.position).toBe(position);
  }
  phone.position = { latitude: -6.2, longitude: 106.8231 };
  await leaveAndReturn();
  await waitFor(() => expect(result.current.position).toEqual(phone.position));
});
