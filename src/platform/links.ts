import { Linking, Platform } from 'react-native';

/** Ways out of the app. */
export const links = {
  /** A scheme of another app must be listed among the queried apps of the app configuration. */
  canOpen: (url: string) => Linking.canOpenURL(url).catch(() => false),

  /** Fails when no app takes the address. */
  async open(url: string) {
    await Linking.openURL(url);
  },

  openAppSettings: () => Linking.openSettings(),

  async openLocationSettings() {
    if (Platform.OS === 'android') await Linking.sendIntent('android.settings.LOCATION_SOURCE_SETTINGS');
    else await Linking.openURL('App-Prefs:root=Privacy&path=LOCATION');
  },
};
