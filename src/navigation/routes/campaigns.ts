import { t } from '@/i18n';
import { CampaignPromotionScreen } from '@/screens/campaigns/CampaignPromotionScreen';
import { CampaignScreen } from '@/screens/campaigns/CampaignScreen';
import { FlashSaleDetailScreen } from '@/screens/campaigns/FlashSaleDetailScreen';
import { PromotionScreen } from '@/screens/campaigns/promotions/PromotionScreen';
import { PromotionSearchResult } from '@/screens/campaigns/promotions/PromotionSearchResult';
import type { CampaignRoutes } from '@/types/routes/campaigns';
import { leftTitle } from '../header/headerSpec';
import { BAG, SEARCH_BAG_MENU } from '../header/rightParts';
import type { RouteTable } from '../routeEntry';

const campaignHeader = ({ title = '' }) => leftTitle(title, { right: SEARCH_BAG_MENU, titleShare: 0.48 });

export const campaignRoutes: RouteTable<CampaignRoutes> = {
  CampaignScreen: {
    screen: () => CampaignScreen,
    header: campaignHeader,
  },
  CampaignPromotionScreen: {
    screen: () => CampaignPromotionScreen,
    header: campaignHeader,
  },
  PromotionScreen: {
    screen: () => PromotionScreen,
    header: () => leftTitle(t('PROMOTION_TITLE'), { right: SEARCH_BAG_MENU }),
  },
  PromotionSearchResult: {
    screen: () => PromotionSearchResult,
  },
  FlashSaleDetailScreen: {
    screen: () => FlashSaleDetailScreen,
    header: () => leftTitle(t('Flash Sale'), { right: { ...BAG, search: true } }),
  },
};
