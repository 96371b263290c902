import Toast from 'react-native-toast-message';

/** Starts noting the toasts that are raised; call the result to read their texts. */
export function watchToasts() {
  const show = jest.spyOn(Toast, 'show').mockClear();
  return () => show.mock.calls.map(([{ text1 }]) => text1);
}
