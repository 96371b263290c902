import type { BrandBanner, BrandExtra, BrandPromotion } from '@/types/brandPage';

export const BRAND_TABS = ['home', 'products', 'promo'] as const;
export type BrandTab = (typeof BRAND_TABS)[number];

export const DESCRIPTION_LIMIT = 160;

const VIDEO_LINK =
  /^(?:https?:\/\/)?(?:www\.)?(?:youtube\.com\/(?:[^/\s]+\/\S+\/|(?:v|e|embed)\/|\S*?[?&]v=)|youtu\.be\/)([\w-]{11})/;
const EMBED_SNIPPET = /\/embed\/([\w-]+)"/;

export const tabNamed = (name: string | undefined) => BRAND_TABS.find((tab) => tab === name);

export const getYoutubeVideoId = (url = '') => (VIDEO_LINK.exec(url) ?? EMBED_SNIPPET.exec(url))?.[1];

export const isLongDescription = (html: string) => html.replace(/<[^>]*>/g, '').length > DESCRIPTION_LIMIT;

/** A video without a usable address is left out. */
export const bannersOf = (extras: BrandExtra[] | null, ...types: BrandBanner['banner_type'][]) =>
  (extras?.[0]?.banners ?? []).filter(
    ({ banner_type, video_url }) =>
      types.includes(banner_type) && (banner_type !== 'video' || getYoutubeVideoId(video_url ?? '')),
  );

export function placePromotions(promotions: BrandPromotion[] | null) {
  const all = promotions ?? [];
  const atHome = (position: BrandPromotion['tab_home_position']) =>
    all.filter((promotion) => promotion.is_active_in_home_tab && promotion.tab_home_position === position);
  return {
    aboveBestSeller: atHome('above_best_seller'),
    aboveNewArrival: atHome('above_new_arrival'),
    belowNewArrival: atHome('below_new_arrival'),
    defaultPositionBanner: atHome('default'),
    brandPromotionsTabPromo: all.filter((promotion) => promotion.is_active_in_promo_tab),
  };
}
