import { Platform } from 'react-native';

/** 0 on every other system. */
export const getMajorVersionIOS = () => (Platform.OS === 'ios' ? Number.parseInt(Platform.Version, 10) : 0);

/** The value itself from iOS 17 on, its JSON text everywhere else. */
export const checkerJSONStrify = <Value>(value: Value) =>
  getMajorVersionIOS() >= 17 ? value : JSON.stringify(value);
