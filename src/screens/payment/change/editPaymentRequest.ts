import { choiceOf } from '@/components/payment/methods/methodRules';
import { PAYMENT_TYPES } from '@/config/paymentTypes';
import type { Order } from '@/types/order';
import type { EditPaymentRequest, PaymentChoice, PaymentMethod } from '@/types/payment';

/** A change gives up the bank promotion, so its amount is due again. */
export const totalAfterChange = (order: Partial<Order> | null) =>
  order?.total_paid ? order.total_paid + (order.voucher_bank_promo?.amount ?? 0) : 0;

/** What the voucher takes off the products: one for the delivery lowers its fee, and a bank's promotion is given up. */
export function voucherDiscount({ total_discount = 0, voucher_applied, voucher_bank_promo }: Partial<Order>) {
  const remaining = Math.max(0, total_discount - (voucher_bank_promo?.amount ?? 0));
  return Math.min(remaining, voucher_applied?.amount || remaining);
}

/** The order as it is owed once its voucher has been cancelled. */
export function withoutVoucher(order: Order): Order {
  const { total_paid = 0, total_shipping = 0, voucher_applied } = order;
  const amount = voucher_applied?.amount ?? 0;
  return {
    ...order,
    voucher_applied: undefined,
    total_paid: total_paid + amount,
    total_shipping: total_shipping + amount - voucherDiscount(order),
  };
}

interface Change {
  method: PaymentMethod;
  used: PaymentChoice;
  keepVoucher: boolean;
  /** Of a saved card. */
  cvv?: string;
}

function cardFields(used: PaymentChoice, cvv?: string) {
  const { save_token_id, card_number, card_cvv, save_cc, card_exp_month, card_exp_year } = used;
  if (save_token_id) return { save_token_id, card_number, card_cvv: cvv };
  return { card_number, card_cvv, save_cc, card_exp_month, card_exp_year, is_omnichannel: false };
}

export function editPaymentRequest(
  order: Order,
  { method, used, keepVoucher, cvv }: Change,
): EditPaymentRequest {
  const { id_payment_method, payment_method, payment_type } = choiceOf(method);
  return {
    cart_id: order.cart_id,
    id_payment_method,
    payment_method,
    payment_type,
    total_price: totalAfterChange(order),
    is_payment_method_change: true,
    is_remove_bank_promo: true,
    is_remove_voucher: !keepVoucher,
    midtrans_type: 'direct',
    phone_no: used.phone_no || undefined,
    tavrine: used.tavrine,
    ...(used.payment_method === PAYMENT_TYPES.CARD && cardFields(used, cvv)),
    remove_bank_promotion_id: order.voucher_bank_promo?.id,
  };
}
