/** A brand of the catalog. The copy embedded in a product carries `id` in place of `_id`. */
export interface Brand {
  _id?: string;
  id?: string | number;
  name: string;
  slug?: string;
  logo?: string;
  /** HTML. */
  description?: string;
  /** The country of origin. */
  country?: string;
  country_tag_id?: string;
  /** The picture of the origin's flag. */
  flag?: string;
  /** The line under a featured brand. */
  featured_text?: string;
  total_products?: number;
  mobile_banner?: string;
  my_tavrine_sql_id?: number;
  my_kivo_sql_id?: number;
}

/** A country of origin, as the brands that come from it name it. */
export interface OriginEntry {
  country: string;
  country_tag_id: string;
  flag?: string;
}

/** The same record in the letter index of origins. */
export type BrandOrigin = OriginEntry;

/** The index letters that have entries. */
export interface BrandInitials {
  brands_name: string[];
  brands_origin: string[];
}
