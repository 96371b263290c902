import { Dimensions, Platform } from 'react-native';
import { device } from '@/platform/device';

const { width, height } = Dimensions.get('window');

/** Read once: style sheets built from it outlive a rotation. */
export const dimensions = { screenWidth: Math.min(width, height), screenHeight: height } as const;

export const SIXTEEN_NINE_SCREEN_HEIGHT = (dimensions.screenWidth * 16) / 9;

export const safeAreaHeight = {
  iphoneNotch: { top: 44, bottom: 34 },
  iphone: { top: 20, bottom: 0 },
  android: { top: 0, bottom: 0 },
} as const;

export function phoneType(): keyof typeof safeAreaHeight {
  if (Platform.OS !== 'ios') return 'android';
  return device.hasNotch ? 'iphoneNotch' : 'iphone';
}

export const appId = () => device.bundleId;
