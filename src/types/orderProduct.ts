export interface OrderedAttribute {
  id?: string;
  name?: string;
  value?: string;
}

export type OrderedAttributes = Partial<
  Record<'shade' | 'size' | 'variant' | 'non_specify', OrderedAttribute>
>;

/** The variant of an order line. Its attributes come directly on it, under `attributes`, or both. */
export interface OrderedVariant extends OrderedAttributes {
  /** The `_id` of the product's variant. */
  id?: string;
  name?: string;
  attributes?: OrderedAttributes;
  images?: { url?: string }[];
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

export interface OrderProduct extends Reviewable {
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
