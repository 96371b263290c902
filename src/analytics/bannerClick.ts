import { BANNER_CLICK } from './analyticsHelpers/constants';
import { analyticsLogger } from './analyticsLogger';

export const logBannerClick = () => void analyticsLogger.logEvent(BANNER_CLICK);
