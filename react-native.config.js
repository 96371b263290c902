const { existsSync } = require('node:fs');
const { join } = require('node:path');

// Gradle and CocoaPods run this without Expo's command line, which would have read these.
for (const file of ['.env.local', '.env'].map((name) => join(__dirname, name))) {
  if (existsSync(file)) process.loadEnvFile(file);
}

const FIREBASE = ['app', 'analytics', 'crashlytics', 'messaging', 'remote-config'];

// The native half of an SDK without an account would fail the build or the start, so it is left out.
const unlinked = [
  ...(process.env.EXPO_PUBLIC_ENABLE_FIREBASE === 'true'
    ? []
    : FIREBASE.map((name) => `@react-native-firebase/${name}`)),
  ...(process.env.EXPO_PUBLIC_ENABLE_INSIDER === 'true' ? [] : ['react-native-insider']),
  ...(process.env.EXPO_PUBLIC_FB_APP_ID ? [] : ['react-native-fbsdk-next']),
  ...(process.env.EXPO_PUBLIC_BRANCH_KEY ? [] : ['react-native-branch']),
];

module.exports = {
  dependencies: Object.fromEntries(
    unlinked.map((name) => [name, { platforms: { android: null, ios: null } }]),
  ),
};
