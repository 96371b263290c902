import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

function subscribe(onChange: () => void) {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription?.remove();
}

/** True in the foreground, which includes the "inactive" moments iOS spends on a prompt or a switch. */
export const useAppLifecycle = () =>
  useSyncExternalStore(subscribe, () => AppState.currentState !== 'background');

/** Like `useAppLifecycle`, but false in those "inactive" moments too. */
export const useAppActive = () =>
  useSyncExternalStore(
    subscribe,
    () => AppState.currentState !== 'background' && AppState.currentState !== 'inactive',
  );
