import type { BannerLink } from './banner';
import type { Product } from './product';

export interface BrandBanner {
  banner_type: 'main' | 'video' | 'best_seller' | 'new_arrival' | 'shop_by_collection';
  image?: { mobile?: string };
  title?: string;
  url?: string;
  video_url?: string;
  position?: number;
  more_info?: BannerLink;
}

/** What a brand's page shows besides the brand and its products. */
export interface BrandExtra {
  _id: string;
  banners?: BrandBanner[];
  is_active_in_tavrine?: boolean;
}

export interface BrandPromotion {
  _id: string;
  name: string;
  sections?: { product?: Product[]; banner?: BrandBanner[] }[];
  tab_home_position?: 'above_best_seller' | 'default' | 'above_new_arrival' | 'below_new_arrival';
  is_active_in_home_tab?: boolean;
  is_active_in_promo_tab?: boolean;
}
