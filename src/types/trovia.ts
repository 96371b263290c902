import type { Product, ProductCombination } from './product';

export interface TroviaCombination extends ProductCombination {
  /** The catalogue, sent as `aurelot_id`. */
  id_aurelot?: string;
  is_aurelot?: boolean;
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

/** A partner's voucher that can be redeemed for points. */
export interface PartnerProgram {
  _id: string;
  partner?: { name?: string };
  title?: string;
  logo?: string;
  banner?: string;
  /** A redeem costs `selling_kivo_points`. */
  kivo_points?: {
    original_kivo_points?: number;
    selling_kivo_points?: number;
    discount_kivo_points?: number;
  };
  /** The user has redeemed it already. */
  is_redeem?: boolean;
  /** "all", "beauty_level" for the tiers in `rules`, "specific_user" and others. */
  applies_to?: string;
  /** `amount` is the minimum purchase. */
  rules?: { amount?: number; beauty_levels?: string[] };
  start_date?: string;
  end_date?: string;
  /** HTML, like `terms_condition`. */
  tagline?: string;
  terms_condition?: string;
  tagging?: string[];
}

/** A voucher that the user redeemed; its `_id` is not the programme's. */
export interface PartnerVoucher extends PartnerProgram {
  voucher_code?: string;
  is_used?: boolean;
  is_expired?: boolean;
  is_active?: boolean;
  redeem_date?: string;
}

export interface RedeemResult {
  title?: string;
  rules?: { amount?: number; end_date?: string };
  remaining_points?: number;
}
