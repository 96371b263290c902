export interface BannerImage {
  /** The use: "image_mobile" for pop-ups and daily deals, "mobile_web" for carousels, "default" for small banners. */
  type?: string;
  url: string;
}

/** Where a banner leads. */
export interface BannerLink {
  page_type?: string;
  value_type?: string;
  page_tab?: string;
  name?: string;
  promo_name?: string;
  /** On the search bar's promotion rows, like `url`. */
  search_label?: string;
  url?: string;
  mobile_apps_link?: { page_type?: string; value_type?: string; page_tab?: string };
  /** HTML; on the brand-launch panel, like its colours. */
  header?: string;
  background_colors_tavrine?: string[];
}

export interface Banner {
  _id: string;
  title?: string;
  /** The text of an emergency announcement. */
  description?: string;
  /** HTML; the text of the title locations. */
  rich_text?: string;
  images?: BannerImage[];
  page_type?: string;
  /** An address in search answers; else what a carousel slide shows when it has no "mobile_web" picture. */
  image?: string | { mobile?: { url?: string } };
  /** The stores on whose pages it shows. */
  stores?: { id: string }[];
  /** The web address of the target. */
  url?: string;
  more_info?: BannerLink;
  start_date?: string;
  end_date?: string;
  is_active_for_apps?: boolean;
  /** In seconds; the store sets it on a pop-up whose picture is a video. */
  duration?: number;
}

export type BannersByLocation = Partial<Record<string, Banner[]>>;

/** A banner of the promotions page. Its `description` is HTML. */
export interface Promotion extends Banner {
  more_info?: BannerLink & {
    minimum_purchase?: number | string;
    promo_period?: string;
    /** HTML. */
    tnc?: string;
    voucher_code?: string;
  };
}

/** By banner location. */
export type PromotionGroups = Partial<Record<string, Promotion[]>>;
