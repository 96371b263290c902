import { resetSdks } from '../trackers';

// Stand-ins for the outside SDKs. Tests read and steer them through `@test/trackers`.

Object.assign(process.env, {
  EXPO_PUBLIC_ENABLE_FIREBASE: 'true',
  EXPO_PUBLIC_ENABLE_INSIDER: 'true',
  EXPO_PUBLIC_BRANCH_KEY: 'key_test',
  EXPO_PUBLIC_FB_APP_ID: '1000000000000001',
});

jest.mock('@react-native-firebase/analytics', () => require('./firebase').analytics);
jest.mock('@react-native-firebase/crashlytics', () => require('./firebase').crashlytics);
jest.mock('@react-native-firebase/remote-config', () => require('./firebase').remoteConfig);
jest.mock('react-native-branch', () => require('./branch'));
jest.mock('react-native-fbsdk-next', () => require('./facebook'));

// Insider has no types to check the calls against, so its real JavaScript runs over a stand-in native half.
jest.mock('react-native-insider', () => {
  require('./insider').installNativeInsider();
  return jest.requireActual('react-native-insider');
});

beforeEach(resetSdks);
