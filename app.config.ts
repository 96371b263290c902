/*
 * Builds the Expo configuration in two layers: a base object with the identity, icons and platform
 * basics, and a phone layer that adds link hosts, plugins and the native wrappers. With
 * KIVO_PREVIEW equal to '1' the base is exported as it stands and forPhones() never runs, so no
 * settings are read here. The tsx import stays first because it registers the loader through which
 * the local TypeScript modules after it are required.
 */
import 'tsx/cjs';
import type { ExpoConfig } from 'expo/config';
import { withOutsideSdks } from './native/outsideSdks';
import { BLOCKED_ANDROID_PERMISSIONS, PERMISSION_LOCALES, PERMISSION_PLUGINS } from './native/permissions';
import { QUERIED_SCHEMES } from './native/queriedApps';
import { withLightTheme } from './native/withLightTheme';
import { withSourceMap } from './native/withSourceMap';
import { version } from './package.json';
import { IDENTITY } from './src/config/identity';
import { readSettings } from './src/config/settingRules';
import { SETTINGS } from './src/config/settings';

/**
 * One number feeds both iOS buildNumber, as a string, and Android versionCode, as an integer, so
 * the two cannot drift apart.
 */
const BUILD = 1;
const PICTURES = './src/assets/images/app';

const app: ExpoConfig = {
  name: 'Kivo',
  slug: 'kivo',
  version,
  scheme: 'kivo',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: `${PICTURES}/icon.png`,
  locales: PERMISSION_LOCALES,
  ios: {
    bundleIdentifier: IDENTITY.IOS_BUNDLE_ID,
    buildNumber: String(BUILD),
    // HTTPS and the keychain need no declaration to the App Store.
    config: { usesNonExemptEncryption: false },
    infoPlist: { LSApplicationQueriesSchemes: QUERIED_SCHEMES, UIBackgroundModes: ['remote-notification'] },
  },
  android: {
    package: IDENTITY.ANDROID_PACKAGE_ID,
    versionCode: BUILD,
    adaptiveIcon: { foregroundImage: `${PICTURES}/adaptive-icon.png`, backgroundColor: '#FFFFFF' },
    blockedPermissions: BLOCKED_ANDROID_PERMISSIONS,
  },
  web: { bundler: 'metro', output: 'single' },
};

function forPhones(): ExpoConfig {
  const settings = readSettings(SETTINGS);
  // new URL() throws on anything but an absolute address, so a malformed shop setting stops the
  // build here.
  const shops = [settings.TAVRINE_WEB_URL, settings.TAVRINE_WEB_VN_URL].map((url) => new URL(url).hostname);
  // An empty link domain is dropped and equal hosts merge: two shops on one host and no link
  // domain leave one entry.
  const linkHosts = [...new Set([...shops, settings.BRANCH_LINK_DOMAIN].filter(Boolean))];

  // The ios and android keys replace the spread ones whole, hence the inner spreads of app.ios and
  // app.android.
  return withOutsideSdks(
    {
      ...withLightTheme(app),
      ios: { ...app.ios, associatedDomains: linkHosts.map((host) => `applinks:${host}`) },
      android: {
        ...app.android,
        intentFilters: linkHosts.map((host) => ({
          action: 'VIEW',
          autoVerify: true,
          category: ['BROWSABLE', 'DEFAULT'],
          data: { scheme: 'https', host },
        })),
      },
      plugins: [
        ...PERMISSION_PLUGINS,
        [
          'expo-splash-screen',
          { image: `${PICTURES}/splash.png`, imageWidth: 200, backgroundColor: '#FFFFFF' },
        ],
        ['expo-notifications', { icon: `${PICTURES}/notification-icon.png` }],
        'expo-video',
        '@react-native-community/datetimepicker',
      ],
    },
    settings,
  );
}

// The preview gets its settings from the server that serves it; a phone build must carry them all.
export default process.env.KIVO_PREVIEW === '1' ? app : withSourceMap(forPhones());
