import { hasAccount } from './accounts';

const library = (): typeof import('@react-native-firebase/crashlytics') =>
  require('@react-native-firebase/crashlytics');

export const crashlytics = {
  log(line: string) {
    if (!hasAccount.firebase) return;
    const { getCrashlytics, log } = library();
    log(getCrashlytics(), line);
  },

  recordError(error: Error) {
    if (!hasAccount.firebase) return;
    const { getCrashlytics, recordError } = library();
    recordError(getCrashlytics(), error);
  },
};
