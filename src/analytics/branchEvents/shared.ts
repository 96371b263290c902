import { device } from '@/platform/device';
import { isVietnam } from '@/utils/session';

export const APP_VERSION = `${device.appVersion}(${device.build})`;

export const countryText = () => (isVietnam() ? 'Vietnam' : 'Indonesia');

export const PRODUCT_CATEGORY = 'Health & Beauty';
