import type { RemoteMessage } from '@react-native-firebase/messaging';
import { hasAccount } from './accounts';

export type PushData = Partial<Record<string, string>>;

type PushHandler = (data: PushData) => Promise<void>;

const library = (): typeof import('@react-native-firebase/messaging') =>
  require('@react-native-firebase/messaging');

const dataOf = ({ data = {} }: RemoteMessage): PushData =>
  Object.fromEntries(
    Object.entries(data).map(([key, value]) => [
      key,
      typeof value === 'string' ? value : JSON.stringify(value),
    ]),
  );

/** Firebase itself completes iOS's remote-notification events once a handler has ended. */
export const pushMessaging = {
  /** Null in a build without Firebase. */
  async getToken() {
    if (!hasAccount.firebase) return null;
    const { getMessaging, getToken } = library();
    return getToken(getMessaging());
  },

  /** Messages that arrive while the app is in the foreground. Returns the way to stop. */
  onMessage(handler: PushHandler): () => void {
    if (!hasAccount.firebase) return () => undefined;
    const { getMessaging, onMessage } = library();
    return onMessage(getMessaging(), (message) => handler(dataOf(message)));
  },

  /** There is one such handler: the latest replaces the earlier. */
  setBackgroundHandler(handler: PushHandler) {
    if (!hasAccount.firebase) return;
    const { getMessaging, setBackgroundMessageHandler } = library();
    setBackgroundMessageHandler(getMessaging(), (message) => handler(dataOf(message)));
  },
};
