import Constants from 'expo-constants';
import { IDENTITY } from '@/config/identity';
import type { device as PhoneDevice } from './device';

export const device: typeof PhoneDevice = {
  osName: 'Web',
  osVersion: /(?:Chrome|Firefox|Version)\/([\d.]+)/.exec(navigator.userAgent)?.[1] ?? '',
  apiLevel: undefined,
  appVersion: Constants.expoConfig?.version ?? '',
  build: Constants.expoConfig?.ios?.buildNumber ?? '1',
  bundleId: IDENTITY.IOS_BUNDLE_ID,
  brand: 'Browser',
  model: 'Preview',
  hasNotch: false,
  userAgent: async () => navigator.userAgent,
  isOffline: async () => !navigator.onLine,
  connectionType: async () => (navigator.onLine ? 'wifi' : 'none'),
  timeZone: () => Intl.DateTimeFormat().resolvedOptions().timeZone,
  locale: () => navigator.language,
};
