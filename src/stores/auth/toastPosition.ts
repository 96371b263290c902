import { Platform } from 'react-native';
import { device } from '@/platform/device';

const IOS_SAFE_TOP = device.hasNotch ? 44 : 20;

/** Where the toasts of the phone-number and e-mail checks show. */
export const CHECK_TOAST = { topOffset: Platform.OS === 'android' ? 50 : IOS_SAFE_TOP + 40 };
