import type { Address } from './address';
import type { Brand } from './brand';
import type { CategoryRef } from './category';
import type { AppliedBankPromotion, ExtraBagRule } from './offers';
import type { Preorder, ProductClassification, ProductCombination, ProductImage } from './product';

export type BuyOption = 'point' | 'amount';

export interface EGiftInfo {
  /** "YYYY-MM-DD" */
  delivery_date: string;
  design_url?: string;
  design_url_wa?: string;
  /** Lets the card replace what the bag holds. */
  is_confirm?: boolean;
  is_custom?: boolean;
  message?: string;
  recipient_name?: string;
  recipient_email: string;
  recipient_phone_no?: string;
  sender_name?: string;
}

/** A member of a pack, as requests name it. */
export interface PackLine {
  combination_id?: string;
  id: number;
  quantity: number;
}

/** A member of a pack, as the bag shows it. */
export interface CartPackEntry {
  id: number;
  quantity?: number;
  detail?: { name?: string; combination?: ProductCombination };
}

export interface CartCombination extends ProductCombination {
  name?: string;
  /** Of the whole line. */
  total_price?: number;
  /** Trovia prices: of one unit, then of the whole line. */
  value_point?: number;
  value_amount?: number;
  total_value_point?: number;
  total_value_amount?: number;
}

export interface CartItemDetail {
  id?: number;
  categories?: CategoryRef[];
  brand?: Brand;
  combination?: CartCombination;
  name?: string;
  slug?: string;
  image?: ProductImage;
}

export interface CartItemDiscount {
  is_flashsale?: boolean;
  sold_quota?: number;
  total_quota?: number;
  /** 0 sets no limit per order. */
  max_item?: number;
}

/** The `product` of a bag change. */
export interface CartLineRequest {
  combination_id?: string;
  id: number;
  quantity: number;
  is_pack?: boolean;
  pack?: PackLine[];
  is_special_price?: boolean;
  special_price_voucher_id?: string;
  /** A gift with purchase that the user picked. */
  is_applied_free_product?: boolean;
  applied_free_products_voucher_id?: string;
  aurelot_id?: string;
  buy_option?: BuyOption;
  is_beauty_trovia?: boolean;
  /** The place in a guest's bag, from 1. */
  position?: number;
}

/** One line of the bag, identified by its `combination_id`. */
export interface CartItem extends CartLineRequest {
  detail: CartItemDetail;
  stock?: number;
  is_selected?: boolean;
  is_available?: boolean;
  is_dangerous?: boolean;
  classification?: ProductClassification;
  categories?: CategoryRef[];
  pack_detail?: CartPackEntry[];
  preorder?: Preorder[];
  is_pre_order?: boolean;
  is_flashsale?: boolean;
  product_price_rule_id?: string;
  tracker_combination_name?: string;
  discounts?: CartItemDiscount[];
  egift_info?: EGiftInfo;
  /** Of the whole line, like the two below. */
  price?: number;
  price_after_discount?: number;
  total_point?: number;
}

/** A product the cart gets for nothing without the user picking it. */
export interface FreeProduct {
  _id: string;
  id?: number;
  combination_id?: string;
  name?: string;
  brand?: Brand;
  quantity?: number;
  images?: ProductImage[];
  product?: CartItemDetail & { images?: ProductImage[] };
}

/** A guest's cart has only the two lists of lines and `total_amount_after_discount`. */
export interface Cart {
  _id?: string;
  address_id?: string;
  address?: Address;
  /** The selected lines. */
  products?: CartItem[];
  unselected_products?: CartItem[];
  free_products?: FreeProduct[];
  /** The cart holds only products of the points catalogues. */
  is_beauty_trovia?: boolean;

  total_amount?: number;
  total_point?: number;
  total_amount_after_discount?: number;
  total_amount_after_extra?: number;
  /** Included in `total_amount_after_discount`. */
  total_extra_charge?: number;
  total_without_shipping?: number;
  total_price_after_shipping?: number;
  total_discount_amount?: number;
  /** In kilograms. */
  total_weight?: number;
  total_quantity?: number;
  convenience_fee?: number;

  voucher_id?: string;
  voucher_code?: string;
  voucher_amount?: number;
  applied_voucher_free_shipping?: boolean;
  max_shipping_discount?: number;
  discount?: {
    applied_vouchers?: { is_applied?: boolean }[];
    /** The part of the voucher that the order leaves unused. */
    voucher_amount_remaining?: number;
  };
  bank_promotion_voucher_applied?: AppliedBankPromotion;
  point_applied?: number;
  extra_bag_rules?: ExtraBagRule[];
  beauty_points_earned?: number;
  /** HTML */
  gwp_error_message?: string;
}

export type CartAction = 'add' | 'plus' | 'minus' | 'replace' | 'delete';

export interface CartUpdateRequest {
  action: CartAction;
  from_product_detail?: boolean;
  product: CartLineRequest;
  /** The cart's id. */
  id?: string;
  is_pre_order?: boolean;
  /** The user agreed to drop the lines that conflict with this one. */
  is_confirm?: boolean;
  egift_info?: EGiftInfo;
  is_beauty_trovia?: boolean;
}

export interface BagChange {
  data: CartUpdateRequest;
  /** Runs once the change is made, before the bag is fetched again. */
  callback?: () => void;
  /** Runs in place of the error toast when the bag holds a conflicting kind of product. */
  showProductConfirmation?: () => void;
  /** What a guest's bag shows for a new line. */
  constructedShopData?: CartItem;
  refetchCart?: boolean;
}

export type CartLineRef = Pick<CartLineRequest, 'combination_id' | 'id'> & Partial<CartLineRequest>;

export interface CartRemovalRequest {
  cart_id?: string;
  products: CartLineRef[];
  action?: 'delete';
}

export interface CartLineSelection {
  product_id: number;
  is_selected: boolean;
  combination_id?: string;
}

export interface CartSelectionRequest {
  id?: string;
  products: CartLineSelection[];
}
