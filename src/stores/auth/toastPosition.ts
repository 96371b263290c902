import { Platform } from 'react-native';

/** Where the toasts of the phone-number and e-mail checks show. */
export const CHECK_TOAST = { topOffset: Platform.OS === 'android' ? 50 : 40 };
