import { onReceived } from './previewBridge';
import type { pushMessaging as PhoneMessaging } from './pushMessaging';

let stopBackground: (() => void) | undefined;

/** A hidden tab is an app in the background. */
export const pushMessaging: typeof PhoneMessaging = {
  getToken: async () => 'preview-push-token',

  onMessage: (handler) => onReceived('push', (data) => !document.hidden && handler(data)),

  setBackgroundHandler(handler) {
    stopBackground?.();
    stopBackground = onReceived('push', (data) => document.hidden && handler(data));
  },
};
