import { BANNER_CLICK } from './analyticsHelpers/constants';
import { analyticsLogger } from './analyticsLogger';

export const logBannerClick = () => analyticsLogger.logEvent(BANNER_CLICK);
