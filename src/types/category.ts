/** A node of the category tree, which is three levels deep. */
export interface Category {
  _id: string;
  id?: string;
  name: string;
  slug?: string;
  link_rewrite?: string;
  /** From the top category down. */
  parents?: CategoryRef[];
  children?: Category[];
  logo?: string;
  banner_for_tavrine?: string;
  /** The banner of the category's page. */
  image_mobile?: { url?: string };
  /** The tags whose products a promotion category also shows. */
  product_tags?: { my_kivo_sql_id: number }[];
  my_tavrine_sql_id?: number;
  my_kivo_sql_id?: number;
}

/** A category as another record names it. */
export interface CategoryRef {
  /** The category's `_id`. */
  id: string;
  name: string;
  slug?: string;
  my_kivo_sql_id?: number;
}

/** A chip of the home's all-products block. */
export type CategoryChip =
  | { type: 'All'; value: 'All'; name: 'All'; id?: undefined }
  | { type: 'brand' | 'category'; id?: string | number; name?: string };

/** A skin type, hair type or concern by which products are found. */
export interface CatalogTag {
  _id: string;
  name: string;
  level_name?: string;
  icon?: string;
}

export type ConcernGroup = 'hair_type' | 'skin_type' | 'skin_type_and_concern';
