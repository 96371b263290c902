import NetInfo from '@react-native-community/netinfo';
import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { getCalendars, getLocales } from 'expo-localization';
import { Dimensions, Platform } from 'react-native';

// The shortest iPhone screen with a notch, in points; every one with a home button is shorter.
const NOTCHED_HEIGHT = 780;

function hasNotch() {
  const { width, height } = Dimensions.get('screen');
  return Platform.OS === 'ios' && !Platform.isPad && Math.max(width, height) >= NOTCHED_HEIGHT;
}

let userAgent: Promise<string> | undefined;

export const device = {
  // Android's own name for itself can be a whole build fingerprint.
  osName: Platform.OS === 'android' ? 'Android' : (Device.osName ?? 'iOS'),
  osVersion: Device.osVersion ?? '',
  /** Android only. */
  apiLevel: Device.platformApiLevel ?? undefined,
  appVersion: Application.nativeApplicationVersion ?? '',
  build: Application.nativeBuildVersion ?? '',
  bundleId: Application.applicationId ?? '',
  brand: Device.brand ?? '',
  model: Device.modelName ?? '',
  /** True only on iPhones. */
  hasNotch: hasNotch(),

  userAgent() {
    // iOS starts a web view to learn it, so it is asked once.
    userAgent ??= Constants.getWebViewUserAgentAsync().then(
      (text) => text ?? '',
      () => '',
    );
    return userAgent;
  },

  /** True only when the phone knows that it has no way to the internet. */
  isOffline: (): Promise<boolean> =>
    NetInfo.fetch().then(
      ({ isConnected, isInternetReachable }) => isConnected === false || isInternetReachable === false,
      () => false,
    ),

  connectionType: (): Promise<string> =>
    NetInfo.fetch().then(
      ({ type }) => type,
      () => 'unknown',
    ),

  timeZone: () => getCalendars()[0].timeZone ?? '',
  locale: () => getLocales()[0].languageTag,
};
