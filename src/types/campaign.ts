import type { BannerLink } from './banner';
import type { CategoryRef } from './category';
import type { Product } from './product';

type ProductRef = Pick<Product, 'id'> & Partial<Pick<Product, '_id'>>;

/** The sheet that a banner opens; it shows the first of `products`. */
export interface BannerPopup {
  is_active?: boolean;
  data?: { image?: { mobile?: string } };
  products?: { id: number; brand_name?: string; name?: string; data?: Product }[];
}

export interface BannerVoucher {
  voucher_code?: string;
  header?: string;
  /** HTML, like `tnc`. */
  description?: string;
  minimum_purchase?: number | string;
  promo_period?: string;
  tnc?: string;
}

export interface SectionBannerInfo extends BannerLink {
  /** The products that a "product-brand" banner features. */
  products?: ProductRef[];
  product_detail?: Product;
  voucher?: BannerVoucher;
  popup?: {
    single?: BannerPopup;
    multiple?: { is_active?: boolean; data?: { image?: { mobile?: string } }[] };
  };
  label?: string;
  is_mobile_slider?: boolean;
  is_direct_addtobag?: boolean;
  /** The carousel of a "product-sliding" banner. */
  images?: { mobile?: { type: 'image' | 'video'; url: string }[] };
  category?: CategoryRef;
  countdown_end_date?: string;
  count_dynamic_column?: { mobile?: number };
}

/** A product's banner may carry these fields of it. */
type BannerProduct = Partial<
  Pick<Product, 'id' | 'default_combination' | 'is_active_in_tavrine' | 'is_in_stock'>
>;

export interface SectionBanner extends BannerProduct {
  image?: { mobile?: string };
  title?: string;
  url?: string;
  is_active?: boolean;
  start_date?: string;
  end_date?: string;
  sub_type?: string;
  tab_key?: string | number;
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

/** The heading of one of the home's own blocks. */
export interface SectionTitle {
  header_type?: 'text' | 'banner' | 'none';
  /** HTML; may hold "{{firstname}}". */
  header_text?: string;
  image?: { mobile?: string };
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
  video_manual?: { url: string; title?: string }[];
  article_layout?: string;
  custom_background?: { value?: string };
  is_direct_add_to_bag?: boolean;
  /** On a promotion page, the section shows only under the tab with its `tab_key`. */
  is_child?: boolean;
  tab_key?: string | number;

  /** On the home, a section carries its heading under the name of its type. */
  homepage_nearest_store?: SectionTitle[];
  homepage_flashsale_title?: SectionTitle[];
  homepage_recently_viewed?: SectionTitle[];
  homepage_all_product_title?: SectionTitle[];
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

/** A community post in an article or video section. */
export interface CampaignPost {
  _id: string;
  id?: number | string;
  newsfeed_id?: string;
  title?: string;
  category?: { name?: string };
  /** The first one's `url` is an article's picture, or a video's id. */
  attachments?: { url?: string }[];
}

/** What was loaded for one section, one sliding banner or one category. */
export interface CampaignProductGroup {
  title: string;
  product: Product[];
  /** In place of products, for article and video sections. */
  posts?: CampaignPost[];
  /** The offset of the last page loaded. */
  skip: number;
  /** Within a tab: the section's place, the sliding banner's place, and the tab. */
  index?: number;
  indexBanner?: number;
  tabCode?: string;
}

export interface CampaignCategoryGroup extends CampaignProductGroup {
  /** The section's `title`. */
  parent_title: string;
  /** How many products the section lists for the category. */
  total: number;
  next: boolean;
  is_loaded: boolean;
}

/** The products of a new-arrival section, of one of its categories or of one of its sliding banners. */
export interface NewArrivalEntry {
  title: string;
  /** The section's `title`, for a category or a sliding banner. */
  banner_title?: string;
  products: Product[];
  /** For a category. */
  additional?: { total: number; next: boolean; query: { skip: number } };
}
