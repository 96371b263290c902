import type { BannerLink } from './banner';
import type { CategoryRef } from './category';
import type { Product } from './product';

type ProductRef = Pick<Product, 'id'>;

/** The sheet that a banner opens; it shows the first of `products`. */
export interface BannerPopup {
  is_active?: boolean;
  data?: { image?: { mobile?: string } };
  products?: { id: number; brand_name?: string; name?: string; data?: Product }[];
}

export interface SectionBannerInfo extends BannerLink {
  /** The products that a "product-brand" banner features. */
  products?: ProductRef[];
  product_detail?: Product;
  voucher?: { voucher_code?: string };
  popup?: { single?: BannerPopup };
  label?: string;
  is_mobile_slider?: boolean;
  is_direct_addtobag?: boolean;
  images?: { mobile?: string };
  category?: CategoryRef;
  countdown_end_date?: string;
  count_dynamic_column?: { mobile?: number };
}

export interface SectionBanner {
  image?: { mobile?: string };
  title?: string;
  url?: string;
  is_active?: boolean;
  start_date?: string;
  end_date?: string;
  tab_key?: string;
  /** The key of the tab's sections in the campaign's `childs`. */
  tab_code?: string;
  more_info?: SectionBannerInfo;
}

export interface SectionCategory {
  /** The key in product requests. */
  title: string;
  label?: string;
  products?: ProductRef[];
  is_slider_product?: boolean;
}

/** One block of a campaign page; `banner_type` and `type` together choose how it is drawn. */
export interface CampaignSection {
  _id: string;
  /** The key in product requests. */
  title: string;
  /** The heading. */
  title_section_display?: string;
  type?: string;
  sub_type?: string;
  banner_type?: string;
  banner?: SectionBanner[];
  product?: ProductRef[];
  product_category?: SectionCategory[];
  column?: { mobile?: number };
  is_slider?: boolean;
  is_product_slider?: boolean;
  is_banner_slider?: boolean;
  see_more_url?: string;
  more_info?: SectionBannerInfo;
  video?: { youtube_id?: string };
  article_layout?: string;
  custom_background?: { value?: string };
}

/** A campaign page, or a promotion page, which has `id` in place of `_id`. */
export interface Campaign {
  _id?: string;
  id?: string;
  name: string;
  slug: string;
  is_active?: boolean;
  is_display?: boolean;
  sections?: CampaignSection[];
  /** The sections of each tab, by tab code. */
  childs?: Partial<Record<string, CampaignSection[]>>;
}
