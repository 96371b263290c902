import 'tsx/cjs';
import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';
import { IDENTITY } from './src/config/identity';
import { readSettings } from './src/config/settingRules';
import { SETTINGS } from './src/config/settings';

// The preview gets its settings from the server that serves it; a phone build must carry them all.
if (process.env.KIVO_PREVIEW !== '1') readSettings(SETTINGS);

const config: ExpoConfig = {
  name: 'Kivo',
  slug: 'kivo',
  version,
  scheme: 'kivo',
  orientation: 'portrait',
  ios: { bundleIdentifier: IDENTITY.IOS_BUNDLE_ID, buildNumber: '1' },
  android: { package: IDENTITY.ANDROID_PACKAGE_ID, versionCode: 1 },
  web: { bundler: 'metro', output: 'single' },
};

export default config;
