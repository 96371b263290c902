import type { SettingValues } from './settingRules';
import type { SETTINGS } from './settings';

/** The key that both the map view and the map web services go by; empty without an account. */
export const mapKeys = (settings: SettingValues<typeof SETTINGS>) => ({
  android: settings.GOOGLE_API_KEY_ANDROID || settings.GOOGLE_MAP_KEY_ANDROID,
  ios: settings.GOOGLE_API_KEY_IOS || settings.GOOGLE_MAP_KEY_IOS,
});
