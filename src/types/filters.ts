import type { Filter } from './api';
import type { Brand, OriginEntry } from './brand';

/** The conditions that a filter sheet adds to a product query. */
export type ProductFilter = Filter;

/** The query of a product list. The list's pager adds `skip` and `limit`. */
export interface ProductListParams {
  filter?: Filter;
  sort?: string;
}

export type PriceRange = readonly [lower: number, upper: number];

export type ProductType = 'is_all_product' | 'is_pre_order' | 'is_bundle';

/** Null when nothing is chosen, never an empty list. */
export interface BrandChoice {
  brandId: Brand[] | null;
  countryId: OriginEntry[] | null;
}

/** What a full-screen filter edits; each of the three screens uses its own share of the fields. */
export interface FilterScreenState extends BrandChoice {
  isSale?: boolean;
  priceRange?: PriceRange;
  minPrice?: number;
  maxPrice?: number;
  beautyTags?: { _id: string }[] | null;
  /** The chosen rating. */
  review_stats?: number | null;
  productCheckbox?: ProductType;
  is_active_in_tavrine?: boolean;
  is_active_in_wrenna?: boolean;
  'user.skin_types.id'?: string[];
  'user.hair_types.id'?: string[];
}

export interface SortChoice {
  /** The id of the chosen chip. */
  id: string;
  /** The sort to send; empty for the default one. */
  value: string;
  /** The step of a chip that cycles. */
  index: number;
}
