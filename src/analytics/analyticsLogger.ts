import { device } from '@/platform/device';
import { firebaseAnalytics } from '@/platform/firebaseAnalytics';
import { tracker } from './tracker';

export const analyticsLogger = {
  logCurrentScreen: tracker((name: string) =>
    firebaseAnalytics.logScreenView({ screen_name: name, screen_class: name, version_code: device.build }),
  ),

  logEvent: tracker((name: string, parameters?: Record<string, string>) =>
    firebaseAnalytics.logEvent(name, { ...parameters, version_code: device.build }),
  ),
};
