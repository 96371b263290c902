import type { Product, ProductCombination } from './product';

export interface TroviaCombination extends ProductCombination {
  /** The catalogue, sent as `aurelot_id`. */
  id_aurelot?: string;
  value_point?: number;
  value_amount?: number;
  value_amount_formatted?: string;
  value_amount_original_formatted?: string;
}

/** A product of a Trovia catalogue, priced in points and, where it has a price range, in money too. */
export interface TroviaProduct extends Product {
  combinations?: TroviaCombination[];
  value_point_lowest?: number;
  /** The lowest and the highest points price, joined by " - ". */
  point_range?: string;
}

/** A user's catalogue of one type. */
export interface AurelotCatalogue {
  _id: string;
}

export interface TroviaSettings {
  menu?: {
    categories?: { _id: string; title: string; icon?: string }[];
    /** The blocks named "exclusive_products" and "more_products". */
    products?: { name: string; title?: string; background?: { banner_url?: string; color?: string } }[];
    tags?: string[];
  };
  background?: { color?: string };
}
