import type { CardDetails } from '@/types/payment';
import { digitsIn } from '@/utils/text';

/** The three fields of the card form, as they show. */
export interface CardTexts {
  number: string;
  expiry: string;
  cvv: string;
}

export const groupCardNumber = (text: string) => digitsIn(text).replace(/(\d{4})(?=\d)/g, '$1-');

export const groupExpiry = (text: string) =>
  digitsIn(text)
    .slice(0, 4)
    .replace(/^(\d{2})(?=\d)/, '$1 / ');

export const cvvLength = (cardNumber = '') => (/^3[47]/.test(cardNumber) ? 4 : 3);

/** The number stays grouped. Whether the card is valid is for the payment gateway to say. */
export function cardDetailsOf({ number, expiry, cvv }: CardTexts): CardDetails {
  const [month = '', year] = expiry.split(' / ');
  return {
    card_number: number,
    card_exp_month: month,
    card_exp_year: year ? `20${year}` : '',
    card_cvv: cvv,
  };
}
