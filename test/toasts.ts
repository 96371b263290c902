import Toast from 'react-native-toast-message';

/** Starts noting the toasts that are raised; call the result to read their texts. */
export function watchToasts() {
  const show = jest.spyOn(Toast, 'show').mockClear();
  return () => show.mock.calls.map(([{ text1 }]) => text1);
}

/** Ends the last watched toast, as its timer would. */
export const hideLastToast = () => jest.mocked(Toast.show).mock.lastCall?.[0].onHide?.();
