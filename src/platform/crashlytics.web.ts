import type { crashlytics as PhoneCrashlytics } from './crashlytics';
import { recordSent } from './previewBridge';

export const crashlytics: typeof PhoneCrashlytics = {
  log: (line) => recordSent('crashlytics.log', line),
  recordError: (error) => recordSent('crashlytics.error', String(error)),
};
