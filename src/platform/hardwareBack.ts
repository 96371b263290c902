import { BackHandler } from 'react-native';

/** The latest handler is asked first and keeps the press by answering true. Returns the way to stop. */
export function onHardwareBack(handler: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
}

export const exitApp = () => BackHandler.exitApp();
