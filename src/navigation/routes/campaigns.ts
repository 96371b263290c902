import { t } from '@/i18n';
import type { CampaignRoutes } from '@/types/routes/campaigns';
import { leftTitle } from '../header/headerSpec';
import { BAG, SEARCH_BAG_MENU } from '../header/rightParts';
import type { RouteTable } from '../routeEntry';

const campaignHeader = ({ title = '' }) => leftTitle(title, { right: SEARCH_BAG_MENU, titleShare: 0.48 });

export const campaignRoutes: RouteTable<CampaignRoutes> = {
  CampaignScreen: {
    stacks: ['shop'],
    header: campaignHeader,
  },
  CampaignPromotionScreen: {
    stacks: ['shop'],
    header: campaignHeader,
  },
  PromotionScreen: {
    stacks: ['shop'],
    header: () => leftTitle(t('PROMOTION_TITLE'), { right: SEARCH_BAG_MENU }),
  },
  PromotionSearchResult: {
    stacks: ['shop'],
  },
  FlashSaleDetailScreen: {
    stacks: ['shop'],
    header: () => leftTitle(t('Flash Sale'), { right: { ...BAG, search: true } }),
  },
};
