import type { CombinationAttributes } from './product';

/** The variant of an order line. Its attributes come directly on it, under `attributes`, or both. */
export interface OrderedVariant extends CombinationAttributes {
  /** What a notification may call `attributes`. */
  attribute?: OrderedVariant['attributes'];
  /** The `_id` of the product's variant. */
  id?: string;
  name?: string;
  attributes?: CombinationAttributes;
  images?: { url?: string }[];
  _id?: string;
  tracker_combination_name?: string;
  ean_no?: string;
  reference?: string;
}

interface Reviewable {
  name?: string;
  brand?: { name?: string };
  combination?: OrderedVariant;
  combinations?: OrderedVariant[];
  quantity?: number;
  is_active_in_review?: boolean;
  is_reviewed?: boolean;
}

/** One product inside a bundle line. */
export interface OrderPackItem extends Reviewable {
  _id?: string;
  product_id?: number;
}

/** Read only by the purchase trackers. */
interface Tracked {
  ean_no?: string;
  unit_price?: number;
  unit_price_after_discount?: number;
  product_price_rule_id?: string;
  product_price_rule_name?: string;
  /** On free products, like the three below. */
  _id?: string;
  combination_id?: string;
  id_voucher?: string;
  variant?: unknown;
}

export interface OrderProduct extends Reviewable, Tracked {
  id: number;
  slug?: string;
  url?: string;
  reference_code?: string;
  images?: { url?: string }[];
  /** "egift" for an e-gift card, "bundle_virtual" for a bundle. */
  classification?: string;
  category_parent?: string;
  category_child?: string;
  category_grandchild?: string;
  price?: number;
  price_after_discount?: number;
  total_point?: number;
  buy_option?: 'point' | 'amount';
  /** The Trovia catalogue the line was bought from. */
  aurelot_id?: string;
  is_refunded?: boolean;
  refunded_amount?: number;
  is_pre_order?: boolean;
  delivery_date?: string;
  egift_info?: { sender_name?: string; recipient_email?: string };
  pack_detail?: OrderPackItem[];
}
