import type { Product } from './product';

export interface Voucher {
  _id: string;
  name: string;
  code: string;
  code_lower?: string;
  /** "percentage" or "free_shipping"; any other is a fixed amount off. */
  discount_type?: string;
  discount_info?: {
    deduction_percentage?: number;
    deduction_amount?: number;
    /** The highest delivery fee covered. */
    shipping_fee_discount?: number;
  };
  /** "manual" when the code is shown at a cashier. */
  voucher_type?: string;
  /** "bogo" marks buy one get one. */
  free_products_type?: string[];
  next_purchase_voucher?: boolean;
  rules?: { order?: { min_amount?: number; total_products?: number } };
  image?: string;
  from_date?: string;
  to_date?: string;
  created_at?: string;
  voucher_info?: { header?: string /** HTML */; tnc?: string };
  /** The voucher cannot be used with this cart; `error` says why. */
  disabled?: boolean;
  error?: string;
  total_paid_after_discount?: number;
}

/** The answer to a voucher or gift-card code that the cart accepted. */
export interface AcceptedVoucher {
  code: string;
  /** "amount" when `deduction_amount` is the discount. */
  type?: string;
  deduction_amount?: number;
  total_paid_after_discount?: number;
}

export interface BankPromotion {
  id_bank_promotion: string;
  id_voucher: string;
  promo_name: string;
  logo?: string;
  /** "percentage"; any other is a fixed amount off. */
  discount_type?: string;
  discount_value: number;
  min_order?: number;
  is_eligible?: boolean;
  start_date?: string;
  end_date?: string;
  /** HTML */
  tnc?: string;
  voucher_code?: string;
  total_paid_after_disc?: number;
}

export interface AppliedBankPromotion {
  bank_promotion_id: string;
  bank_name?: string;
  amount?: number;
  /** The leading digits of the cards that qualify. */
  bin_codes?: string[];
}

export interface BankPromotionChoice {
  id_bank_promotion: string;
  voucher_id: string;
}

export interface VoucherChoice {
  voucher_code: string;
  bank_promo?: BankPromotionChoice;
}

export interface BankPromotionQuery {
  id_cart?: string;
  total_discount: number;
  total_paid?: number;
  total_product_with_discount?: number;
  total_product_without_discount?: number;
  total_shipping: number;
}

export interface PointOption {
  points: number;
  is_active?: boolean;
}

export interface PointsUsage {
  points: number;
  /** "DELETE" takes the points off the cart. */
  type?: 'DELETE' | null;
  cartId?: string;
}

export interface ExtraBagRule {
  _id?: string;
  id?: string;
  name: string;
  fee: number;
}

export interface ExtraBag extends ExtraBagRule {
  _id: string;
  image_url?: string;
  /** What the offer applies to; with none it is not shown. */
  products?: { id: number }[];
}

export interface ExtraBagRequest {
  action: 'apply' | 'remove';
  id: string;
}

/** Why an offer does not apply to the bag yet. */
export interface ApplicableReason {
  quota_reached?: boolean;
  brands?: { name: string }[];
  categories?: { name: string }[];
  products?: { name: string; variant?: string }[];
  /** The minimum spend; the back end spells it so. */
  min_oder?: number;
  min_qty?: number;
}

export interface GiftProduct extends Product {
  /** The bag meets the gift's rule; otherwise `reason` says what is missing. */
  is_applied_free_product?: boolean;
  applied_free_products_voucher_id?: string;
  is_picked?: boolean;
  available_quota?: number;
  reason?: ApplicableReason;
}

export interface GiftPromotion {
  _id?: string;
  name?: string;
  discount_info?: { applied_free_products?: GiftProduct[] };
  available_quota?: number;
  /** A gift must be picked before checkout. */
  is_mandatory?: boolean;
}

export interface SpecialPriceProduct extends Product {
  is_special_price_applicable?: boolean;
  special_price_voucher_id?: string;
  reason?: ApplicableReason;
}
