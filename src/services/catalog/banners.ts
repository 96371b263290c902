import { API_BANNER_CATALOG } from '@/config/endpoints';
import { read } from '@/services/http/read';
import type { ListQuery } from '@/types/api';
import type { Banner, BannersByLocation, PromotionGroups } from '@/types/banner';

const BY_LOCATION = `${API_BANNER_CATALOG}/all`;

const DEFAULT_LOCATIONS = [
  'top_middle_banner',
  'top_banners',
  'promo_text_banner',
  'searchbar_promo_text',
  'home',
  'regular_flashsale_theme',
  'brand_launch',
  'daily_deals',
  'daily_deals_title',
  'fullscreen_popup_banner',
  'popup_banner',
  'emergency_anouncement',
  'flexible_banner',
  'featured_brand_title',
  'floating_icon_apps',
  'tavrine_logo_thematic',
  'title_flexible_banner',
  'floating_banners',
  'tavrine_exclusive_title',
  'value_pack_title',
  'recently_viewed_title',
  'bottom_ribbon_banner',
  'home_secondary_banner',
  'home_secondary_banner_title',
];

const PROMOTION_LOCATIONS = [
  'tavrine_voucher_promotion',
  'other_voucher_promotion',
  'big_promotion_banner',
  'payment_promo_page',
  'partner_bank_promotion',
];

const findBanners = (query: ListQuery) => read<Banner[] | null>(API_BANNER_CATALOG, query);

export const banners = {
  getBannerAll: ({ filter: locations = DEFAULT_LOCATIONS }: { filter?: string[] } = {}) =>
    read<BannersByLocation | null>(BY_LOCATION, { filter: JSON.stringify({ locations }) }),

  getPromotions: () =>
    read<PromotionGroups>(BY_LOCATION, {
      limit: 100,
      filter: JSON.stringify({ locations: PROMOTION_LOCATIONS }),
    }),

  getSpecificBanner: (location: string) =>
    findBanners({ filter: JSON.stringify({ is_active: true, location }), sort: 'updated_at' }),

  getFlashSaleBanner: findBanners,

  getStoreBanners: (query: ListQuery) => read<BannersByLocation>(BY_LOCATION, query),
};
