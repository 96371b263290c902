import type { BankPromotion } from '@/types/offers';
import { idOf } from '../../kit/random';
import { daysAgo, inDays } from '../../kit/time';
import type { Market } from '../accounts';
import { providerLogo } from './logo';

export interface BankOffer extends BankPromotion {
  min_order: number;
  bank_name: string;
  /** The one payment method that the order must use. */
  method: string;
  bin_codes?: string[];
}

const SEEDS = [
  {
    bank_name: 'Bank Nusara',
    promo_name: 'Diskon 10% Kartu Bank Nusara',
    discount_type: 'percentage',
    discount_value: 10,
    min_order: 200_000,
    method: 'credit_debit_card',
    bin_codes: ['411111'],
  },
  {
    bank_name: 'GoPay',
    promo_name: 'Potongan Rp15.000 dengan GoPay',
    discount_type: 'amount',
    discount_value: 15_000,
    min_order: 100_000,
    method: 'gopay',
  },
];

/** The Vietnamese shop has none. */
export const bankOffersOf = (market: Market): BankOffer[] =>
  (market === 'id' ? SEEDS : []).map((seed) => ({
    ...seed,
    id_bank_promotion: idOf(`bank promotion ${seed.bank_name}`),
    id_voucher: idOf(`bank voucher ${seed.bank_name}`),
    voucher_code: seed.bank_name.replace(' ', '').toUpperCase(),
    logo: providerLogo(seed.bank_name),
    start_date: daysAgo(3),
    end_date: inDays(14),
    tnc: `<ul><li>Hanya berlaku untuk pembayaran dengan ${seed.bank_name}.</li></ul>`,
  }));

export const bankOfferById = (market: Market, id: string | undefined) =>
  bankOffersOf(market).find((offer) => offer.id_bank_promotion === id);

export const bankDiscount = ({ discount_type, discount_value }: BankPromotion, total: number) =>
  discount_type === 'percentage' ? Math.round((total * discount_value) / 100) : discount_value;
