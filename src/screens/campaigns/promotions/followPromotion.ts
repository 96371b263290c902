import { logBannerClick } from '@/analytics/bannerClick';
import type { Promotion } from '@/types/banner';
import { targetOf } from '@/utils/banners';
import { getScreen, type LinkTarget } from '@/utils/getScreen';

export function followPromotion(promotion: Promotion, navigation: LinkTarget['navigation']) {
  getScreen({ ...targetOf(promotion), navigation });
  logBannerClick();
}
