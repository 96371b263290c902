import type { CartItem } from './cart';

export interface ShippingOption {
  _id: string;
  /** "regular", "self_pick_up" or a kind of faster courier. */
  type: string;
  code?: string;
  name?: string;
  cost: number;
  /** The fee before any discount. */
  actual_shipping_fee?: number;
  shipping_discount?: number;
  free_shipping_wording?: string;
  free_shipping_voucher_applied?: boolean;
  free_shipping_rules?: { max_discount?: number; min_order?: number };
  expected_delivery_time?: string;
  /** HTML */
  est_delivery_time?: string;
  /** Why the option cannot be chosen; "Belum Pin Point" when the address has no map pin. */
  shipping_err?: string;
  is_active_in_time?: boolean;
  cut_off_time?: string;
  unavailable_products?: { combination_id?: string }[];
}

export interface ShippingOptions {
  regular?: ShippingOption;
  self_pick_up?: ShippingOption;
  [kind: string]: ShippingOption | undefined;
}

export interface ShippingConditions {
  address_id: string;
  total_amount_after_discount?: number;
}

/** The cart's lines that the option with this id cannot deliver. */
export interface UndeliverableLines {
  id: string;
  unavailable_products: CartItem[];
}
