import { PAYMENT_TYPES } from '@/config/paymentTypes';
import type { TextKey } from '@/i18n';
import type { PaymentCategory, PaymentChoice, PaymentMethod } from '@/types/payment';

export const CATEGORY_TITLES: [category: PaymentCategory, title: TextKey][] = [
  ['recommendation_payment_method', 'Payment Recomendation'],
  ['e_wallet', 'E-Wallet'],
  ['credit_debit_card', 'Credit & Debit Card'],
  ['virtual_account', 'Virtual Account Transfer'],
  ['bank_transfer', 'Bank Transfer'],
  ['others', 'Others'],
];

/** The screen on which the user completes a method, if it needs one. */
export function entryScreenOf(code: string) {
  if (code === PAYMENT_TYPES.BANK_TRANSFER) return 'BankTransferFormScreen';
  if (code === PAYMENT_TYPES.CARD) return 'CreditCardFormScreen';
  if (code === 'ovo') return 'OvoInputScreen';
  if (code === 'atome') return 'AtomeInputScreen';
  return code.includes(PAYMENT_TYPES.KREDIVO) ? 'KredivoConfirmScreen' : undefined;
}

export const choiceOf = ({ _id, code, name }: PaymentMethod): PaymentChoice => ({
  id_payment_method: _id,
  payment_method: code,
  payment_type: name,
  ...(code === 'shopeepay' && { shopeepay_type: 'direct-app' }),
});

/** A saved card's CVV is never kept, so it is asked for before each charge. */
export const lacksCvv = (choice: PaymentChoice | null) =>
  choice?.payment_method === PAYMENT_TYPES.CARD && !choice.card_cvv;

export function rowState(method: PaymentMethod, terms: { hasPromotion: boolean; isPickup: boolean }) {
  const isBound = terms.hasPromotion && Boolean(method.is_use_bank_promotion);
  const isEligible = Boolean(method.is_eligible_bank_promotion);
  return {
    disabled: (isBound && !isEligible) || (terms.isPickup && method.code === 'cash_on_delivery'),
    isPromoted: isBound && isEligible,
  };
}
