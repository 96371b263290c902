import type { BannerLink } from './banner';
import type { CampaignSection } from './campaign';
import type { Product } from './product';

export type HomeBlockType =
  | 'shop-header'
  | 'banner-content-shop'
  | 'shop-home-menu'
  | 'store-location'
  | 'flash-sale'
  | 'recently-view'
  | 'homepage-all-product';

export const HOME_BANNER_TYPES = [
  'tab',
  'hero',
  'main',
  'product',
  'product-brand',
  'dynamic-column',
  'voucher',
  'curation',
  'product-sliding',
] as const;

/** Leads a row of value packs and stands for the section's picture. */
export type PictureSlot = Record<string, never>;

/** One block of the campaign-built home. */
export type HomeSection = { isComponentLoaded: boolean } & (
  | { type: HomeBlockType }
  | { type: (typeof HOME_BANNER_TYPES)[number]; item: CampaignSection }
  | { type: 'homepage-value-pack'; data: CampaignSection; products: [PictureSlot, ...Product[]] }
);

export interface NavigationMenu {
  _id: string;
  name?: string;
  icon?: string;
  image?: { mobile?: string };
  /** The page type of its link. */
  screen_name?: string;
  more_info?: BannerLink;
  position: number;
  is_featured?: boolean;
  /** Leads a guest to sign-in. */
  is_default?: boolean;
  is_for_login_only?: boolean;
  is_active_in_tavrine?: boolean;
  is_deleted?: boolean;
}

/** A titled row of products that a catalog rule picks. */
export interface CatalogSection {
  _id: string;
  title?: string;
  products?: Product[];
  total_products?: number;
}
