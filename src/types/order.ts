import type { Address } from './address';
import type { OrderProduct } from './orderProduct';

/** Compared exactly; the odd spellings are the order service's own. */
export type OrderDisplayState =
  | 'Waiting payment'
  | 'Waiting Payment'
  | 'Payment verification'
  | 'Payment accepted'
  | 'Order Verified'
  | 'Order in progress'
  | 'Waiting for E-Gift delivery'
  | 'Shipped'
  | 'Ready to Pickup'
  | 'Delivered'
  | 'Deliverd'
  | 'Cancelled'
  | 'Expired'
  | 'Refunded'
  | 'refund';

export interface OrderStateChange {
  to_status?: { name?: string };
  created_at?: string;
  status_changed_by_name?: string;
}

export interface BankAccount {
  bank_name?: string;
  account_number?: string;
  account_name?: string;
}

export interface OrderPaymentMethod {
  id?: string;
  code?: string;
  name?: string;
  /** The sender's account of a manual transfer. */
  user?: BankAccount;
  /** The shop's receiving account. */
  tavrine?: BankAccount & { bank_id?: string; account_branch?: string; logo?: string };
}

export interface PaymentResponseDetails {
  expiry_date?: string;
  va_number?: string;
  web_url?: string;
  app_deeplink?: string;
}

/** The payment provider's answer when the order was placed. */
export interface ProviderResponse {
  payment_code?: string;
  redirect_url?: string;
  redirect_url_app?: string;
  redirect_url_http?: string;
  actions?: { name?: string; url?: string }[];
  payment_response?: { paymentLinkUrl?: string };
}

export interface OrderShipping {
  id?: string;
  /** The courier's waybill number. */
  code?: string;
  /** "regular", "instant_grab", "express_grab", "self_pick_up" and others. */
  delivery_type?: string;
  can_track_order?: boolean;
  is_delivery_shipping?: boolean;
  carrier?: { name?: string }[];
  pickup_date?: string;
  delivery_address?: Partial<Address> & { id?: string };
  pick_up_store?: { name?: string; address?: string; latitude?: number; longitude?: number };
}

export interface OrderVoucher {
  id?: string;
  code?: string;
  amount?: number;
  is_bank_promo?: boolean;
}

interface AutomaticVoucher {
  id?: string;
  name?: string;
  type?: string;
  deduction_percentage?: number;
  deduction_amount?: number;
  reduction_percentage?: number;
  reduction_amount?: number;
}

interface OrderedExtraBag {
  _id?: string;
  id?: string;
  id_product?: string | number;
  combination_id?: string;
  name?: string;
  fee?: number;
  quantity?: number;
  ean_no?: string;
  reference_code?: string;
}

interface OrderBill {
  /** The lines' subtotal. */
  price?: number;
  price_after_discount?: number;
  total_paid?: number;
  /** The few units added to a manual transfer so that it can be recognised. */
  total_paid_app?: number;
  /** Points paid in a Trovia order. */
  total_point?: number;
  total_amount_after_extra?: number;
  total_extra_charge?: number;
  total_discount?: number;
  total_shipping?: number;
  total_shipping_discount?: number;
  total_original_shipping?: number;
  max_shipping_discount?: number;
  total_redeem_point?: number;
  /** The money value of the redeemed points. */
  total_redeem_point_discount?: number;
  convenience_fee?: number;
  /** In kilograms. */
  total_weight?: number;
  voucher_applied?: OrderVoucher;
  voucher_bank_promo?: OrderVoucher;
  /** Credited once receipt is confirmed. */
  earned_point?: number;
}

interface OrderRefund {
  /** "Waiting for Refund Details", "Refund Requested" or "Refunded". */
  refund_state?: string;
  /** "initiated" while a refund request is open. */
  refund_request_status?: string;
  is_partial_refund?: boolean;
  partial_refund_status_histories?: OrderStateChange[];
  refund_detail?: BankAccount;
  refund_amount?: number;
}

/** Read only by the purchase trackers. */
interface OrderTracked {
  total_quantity?: number;
  is_clearance?: boolean;
  is_order_reseller?: boolean;
  is_sbwe?: boolean;
  voucher_automatic?: AutomaticVoucher[];
  extra_kp_voucher_info?: unknown;
  free_shipping_voucher_applied?: unknown;
  gross_amount?: number;
  activedPayment?: { total_paid?: number };
}

export interface Order extends OrderBill, OrderRefund, OrderTracked {
  _id: string;
  /** Some payment results carry the id under this name. */
  id_order?: string;
  /** The order code the user sees. */
  reference_code?: string;
  cart_id?: string;
  created_at?: string;
  updated_at?: string;
  shipped_at?: string;
  kivo_state?: OrderDisplayState;
  /** The processing state, as opposed to the display state. */
  state?: { name?: string };
  state_histories?: OrderStateChange[];
  /** "In Store Pickup", "Offline Store", "Egift" or "On Sale". */
  order_type?: string;
  /** "freebies", "vending_machine", "offline_store" and others. */
  order_source?: string;
  store?: { name?: string };
  user?: { id?: string; guest_qr_code?: string };
  products?: OrderProduct[];
  free_products?: OrderProduct[];
  extra_bag_rules?: OrderedExtraBag[];
  payment_method?: OrderPaymentMethod;
  payment_response_details?: PaymentResponseDetails;
  payment_response?: ProviderResponse;
  /** The virtual-account number, in the answer to the payment callback. */
  payment_code?: string;
  is_payment_method_change?: boolean;
  is_retry_payment?: boolean;
  is_omnichannel?: boolean;
  shipping?: OrderShipping;
  last_status_order_track?: { status?: string };
  can_package_received_order?: boolean;
  is_beauty_trovia?: boolean;
  is_event?: boolean;
  is_freebies?: boolean;
  queue_number?: string;
  self_pick_up_message?: string;
  guest_qr_code?: string;
}
