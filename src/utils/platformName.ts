import { Platform } from 'react-native';

/** The system as the back ends name it. They know only the two phones, so the preview counts as iOS. */
export const PLATFORM_NAME = Platform.OS === 'android' ? 'android' : 'ios';
