import { t } from '@/i18n';
import type { BankPromotion, Voucher } from '@/types/offers';
import { isPromotionAvailable, isVoucherAvailable, type OfferChoices, pointsNote } from './offerRules';

const NONE: OfferChoices = {
  voucher: null,
  promotion: null,
  acceptedCode: null,
  hasPoints: false,
  total: 200,
  isFreeShipping: false,
};
const voucher: Voucher = {
  ...{ _id: 'v', name: 'Free delivery', code: 'FREE', discount_type: 'free_shipping' },
  rules: { order: { min_amount: 100 } },
  total_paid_after_discount: 100,
};
const promotion: BankPromotion = {
  ...{ id_bank_promotion: 'b', id_voucher: 'bv', promo_name: 'Bank', discount_value: 10 },
  min_order: 100,
  is_eligible: true,
};

test.each<[Partial<OfferChoices>, boolean]>([
  [{ promotion }, true],
  [{ promotion: { ...promotion, total_paid_after_disc: 100 } }, true],
  [{ promotion: { ...promotion, total_paid_after_disc: 99 } }, false],
  [{ promotion: { ...promotion, min_order: 101 } }, false],
  [{ isFreeShipping: true }, false],
])('a voucher beside other choices, case %#', (choices, available) => {
  expect(isVoucherAvailable(voucher, { ...NONE, ...choices })).toBe(available);
});

test.each<[Partial<OfferChoices>, boolean]>([
  [{ voucher }, false],
  [{ voucher: { ...voucher, total_paid_after_discount: 101 } }, true],
  [{ acceptedCode: { code: 'X' } }, true],
  [{ hasPoints: true }, true],
  [{ hasPoints: true, total: 90 }, false],
])('a bank promotion beside other choices, case %#', (choices, available) => {
  expect(isPromotionAvailable(promotion, { ...NONE, ...choices })).toBe(available);
});

test.each([
  [{ isNewAccount: true }, 'MINIMUM_30_DAYS_CREATED'],
  [{ points: 99 }, 'MINIMUM_100_POINT'],
  [{ isEligibleToClaimPoint: false, isPointExceedLimit: false }, 'MINIMUM_100_POINT'],
  [{ isEligibleToClaimPoint: false }, 'EXCEEDED_POINT'],
  [{}, undefined],
] as const)('the points note of %j', (change, note) => {
  const usual = { points: 500, isNewAccount: false, isEligibleToClaimPoint: true, isPointExceedLimit: true };
  expect(pointsNote({ ...usual, ...change })).toBe(note ? t(`KIVO_POINT_REDEEM_NOTES_${note}`) : '');
});
