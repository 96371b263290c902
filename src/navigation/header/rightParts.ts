import { Platform } from 'react-native';
import type { HeaderProps } from '@/components';
import { dimensions } from '@/theme';

export const isSmallAndroidPhone = Platform.OS === 'android' && dimensions.screenWidth <= 412;

export const BAG: HeaderProps = { type: 'right', bag: true, threedots: false };
export const BAG_MENU: HeaderProps = { type: 'right', bag: true };
export const SEARCH_BAG_MENU: HeaderProps = { ...BAG_MENU, search: true };
export const REVIEW_SEARCH_MENU: HeaderProps = { type: 'right', search: true, isReview: true };
export const REFRESH_MENU: HeaderProps = { type: 'right', refresh: true, customBagSpacer: 12 };
