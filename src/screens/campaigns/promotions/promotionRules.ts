import { BANNER_CLICK } from '@/analytics/analyticsHelpers/constants';
import { analyticsLogger } from '@/analytics/analyticsLogger';
import type { Promotion } from '@/types/banner';
import { getScreen, type LinkTarget } from '@/utils/getScreen';

export const pictureOf = ({ images }: Promotion, use: string) =>
  images?.find(({ type }) => type === use)?.url;

export const logBannerClick = () => void analyticsLogger.logEvent(BANNER_CLICK);

export function followPromotion({ url, more_info }: Promotion, navigation: LinkTarget['navigation']) {
  const { page_type, value_type, page_tab } = more_info ?? {};
  getScreen({ pageType: page_type, valueType: value_type, url, tab: page_tab, navigation });
  logBannerClick();
}
