import { getApps } from '@react-native-firebase/app';
import {
  getMessaging,
  getToken,
  onMessage,
  type RemoteMessage,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';

export type PushData = Partial<Record<string, string>>;

type PushHandler = (data: PushData) => Promise<void>;

// A build without a Firebase account has no default app, and gets no pushes.
const isOn = () => getApps().length > 0;

const dataOf = ({ data = {} }: RemoteMessage): PushData =>
  Object.fromEntries(
    Object.entries(data).map(([key, value]) => [
      key,
      typeof value === 'string' ? value : JSON.stringify(value),
    ]),
  );

/** Firebase itself completes iOS's remote-notification events once a handler has ended. */
export const pushMessaging = {
  getToken: async () => (isOn() ? getToken(getMessaging()) : null),

  /** Messages that arrive while the app is in the foreground. Returns the way to stop. */
  onMessage: (handler: PushHandler): (() => void) =>
    isOn() ? onMessage(getMessaging(), (message) => handler(dataOf(message))) : () => undefined,

  /** There is one such handler: the latest replaces the earlier. */
  setBackgroundHandler(handler: PushHandler) {
    if (isOn()) setBackgroundMessageHandler(getMessaging(), (message) => handler(dataOf(message)));
  },
};
