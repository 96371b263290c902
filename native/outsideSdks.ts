import type { ExpoConfig } from 'expo/config';
import { IDENTITY } from '../src/config/identity';
import type { SettingValues } from '../src/config/settingRules';
import type { SETTINGS } from '../src/config/settings';
import type { Plugins } from './permissions';
import { QUERIED_PACKAGES, QUERIED_SCHEMES } from './queriedApps';
import { withInsiderPartner } from './withInsiderPartner';

type Settings = SettingValues<typeof SETTINGS>;

const INSIDER_MAVEN = 'https://mobile.useinsider.com/android';

const FIREBASE_PODS = ['RNFBApp', 'RNFBAnalytics', 'RNFBCrashlytics', 'RNFBMessaging', 'RNFBRemoteConfig'];

const FIREBASE_PLUGINS: Plugins = [
  ['@react-native-firebase/app', { ios: { disableSPM: true } }],
  '@react-native-firebase/crashlytics',
  '@react-native-firebase/messaging',
];

function facebookPlugins({ FB_APP_ID: appID, FB_CLIENT_TOKEN: clientToken }: Settings): Plugins {
  if (!appID) return [];
  if (!clientToken) throw new Error('EXPO_PUBLIC_FB_CLIENT_TOKEN is missing; EXPO_PUBLIC_FB_APP_ID needs it');
  return [['react-native-fbsdk-next', { appID, clientToken, displayName: 'Kivo', scheme: `fb${appID}` }]];
}

const branchPlugins = ({ BRANCH_KEY: apiKey, BRANCH_LINK_DOMAIN }: Settings): Plugins =>
  apiKey
    ? [['@config-plugins/react-native-branch', { apiKey, iosAppDomain: BRANCH_LINK_DOMAIN || undefined }]]
    : [];

const mapPlugin = (settings: Settings): Plugins[number] => [
  'react-native-maps',
  {
    // Without any key Android's map stops the app; with a wrong one it only stays blank.
    androidGoogleMapsApiKey: settings.GOOGLE_MAP_KEY_ANDROID || 'not-configured',
    iosGoogleMapsApiKey: settings.GOOGLE_MAP_KEY_IOS || undefined,
  },
];

const buildPlugin = ({ ENABLE_FIREBASE, ENABLE_INSIDER }: Settings): Plugins[number] => [
  'expo-build-properties',
  {
    android: {
      extraMavenRepos: ENABLE_INSIDER ? [INSIDER_MAVEN] : [],
      manifestQueries: {
        package: QUERIED_PACKAGES,
        intent: QUERIED_SCHEMES.map((scheme) => ({ action: 'VIEW', data: { scheme } })),
      },
    },
    ios: ENABLE_FIREBASE ? { useFrameworks: 'static', forceStaticLinking: FIREBASE_PODS } : {},
  },
];

/** Sets up each outside SDK whose account is configured. `react-native.config.js` unlinks the others. */
export function withOutsideSdks(config: ExpoConfig, settings: Settings): ExpoConfig {
  const { ENABLE_FIREBASE, ENABLE_INSIDER } = settings;
  const configured: ExpoConfig = {
    ...config,
    ios: {
      ...config.ios,
      googleServicesFile: ENABLE_FIREBASE ? './GoogleService-Info.plist' : undefined,
      entitlements: ENABLE_INSIDER
        ? { 'com.apple.security.application-groups': [IDENTITY.APP_GROUP_IOS] }
        : {},
    },
    android: {
      ...config.android,
      googleServicesFile: ENABLE_FIREBASE ? './google-services.json' : undefined,
    },
    plugins: [
      ...(config.plugins ?? []),
      ...(ENABLE_FIREBASE ? FIREBASE_PLUGINS : []),
      ...facebookPlugins(settings),
      ...branchPlugins(settings),
      mapPlugin(settings),
      buildPlugin(settings),
    ],
  };
  return ENABLE_INSIDER ? withInsiderPartner(configured, IDENTITY.INSIDER_PARTNER_NAME_ID) : configured;
}
