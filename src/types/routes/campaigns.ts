import type { LocalSearchParams } from './search';

/** The page sets `title` to the campaign's name. */
type CampaignParams = { slug?: string; title?: string };

export type CampaignRoutes = {
  CampaignScreen: CampaignParams;
  CampaignPromotionScreen: CampaignParams;
  PromotionScreen: undefined;
  PromotionSearchResult: LocalSearchParams | undefined;
  FlashSaleDetailScreen: undefined;
};
