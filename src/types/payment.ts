export interface PaymentMethod {
  _id: string;
  code: string;
  name: string;
  logo?: string;
  category?: string;
  is_new?: boolean;
  promo_info?: string;
  is_use_bank_promotion?: boolean;
  /** The method qualifies for the bank promotion on the cart. */
  is_eligible_bank_promotion?: boolean;
  /** On a bank-transfer row, the shop's receiving account. */
  bank_transfer_list?: {
    bank?: { id: string; name?: string };
    logo?: string;
    account_branch?: string;
    account_name?: string;
    account_number?: string;
  };
  /** On a bank-transfer row, the account the user paid from before. */
  user_bank_accounts?: { _id: string; bank_name?: string; account_number?: string; name?: string };
  /** Added by the wallet and pay-later forms. */
  phone_no?: string;
}

export type PaymentCategory =
  | 'recommendation_payment_method'
  | 'e_wallet'
  | 'credit_debit_card'
  | 'virtual_account'
  | 'bank_transfer'
  | 'others';

export type PaymentMethodGroups = Partial<Record<PaymentCategory, PaymentMethod[]>>;

export interface SavedCard {
  _id: string;
  saved_token_id: string;
  /** The leading digits, a "-", and the last four. */
  masked_card?: string;
  is_expired?: boolean;
  /** Set by the app when the cards are listed for a bank promotion. */
  is_eligible_bank_promotion?: boolean;
}

/** A saved card, or the grouped digits of one just typed. */
export type SelectedCard = SavedCard | { masked_card: string };

export interface CardDetails {
  card_number: string;
  card_exp_month: string;
  card_exp_year: string;
  card_cvv: string;
}

export interface NewCard extends CardDetails {
  is_save_cc: true;
}

/** The shop's account that receives a manual transfer. */
export interface ReceivingAccount {
  account_branch?: string;
  account_name?: string;
  account_number?: string;
  bank_id?: string;
  bank_name?: string;
  logo?: string;
}

/** The payment part of an order request. Beyond the first three, the fields depend on the method. */
export interface PaymentChoice extends Partial<CardDetails> {
  id_payment_method: string;
  payment_method: string;
  payment_type: string;
  save_cc?: boolean;
  save_token_id?: string;
  shopeepay_type?: 'direct-app';
  phone_no?: string;
  tavrine?: ReceivingAccount;
  /** The payer's account, like the three below. */
  id_bank_account?: string | null;
  bank_name?: string;
  account_name?: string;
  account_number?: string;
}

export interface UsedPaymentMethod extends PaymentChoice {
  source: 'android' | 'ios';
}

export interface PickupPoint {
  address?: string;
  alias?: string;
  id?: number;
  latitude?: number;
  longitude?: number;
  link_map?: string;
  name?: string;
}

export interface PlaceOrderRequest extends Partial<UsedPaymentMethod> {
  cart_id?: string;
  is_payment_method_change: false;
  total_price: number;
  midtrans_type: 'direct';
  is_omnichannel?: boolean;
  shipping_type?: 'self_pick_up';
  pick_up_store?: PickupPoint;
  pickup_store_id?: number;
  /** Absent for e-gift cards. */
  shipping?: { address_id?: string; shipping_type?: string };
  id_bank_promotion?: string;
  total_point?: number;
  /** The gift-card method, when nothing is left to pay. */
  payment_id?: string;
  /** The order of a declined card, sent again. */
  is_retry?: boolean;
}

export interface EditPaymentRequest extends Partial<PaymentChoice> {
  cart_id?: string;
  total_price: number;
  is_payment_method_change: true;
  is_remove_bank_promo: true;
  is_remove_voucher: boolean;
  midtrans_type: 'direct';
  is_omnichannel?: boolean;
  remove_bank_promotion_id?: string;
}

export interface PaymentRetry {
  redirect_url_http?: string;
}

export interface PaymentStatusUpdate {
  status: 'Payment Accepted' | 'Payment Failed';
}
