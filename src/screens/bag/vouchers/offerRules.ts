import { t } from '@/i18n';
import type { AcceptedVoucher, BankPromotion, Voucher } from '@/types/offers';

/** What is chosen on the page, and what the cart already holds. */
export interface OfferChoices {
  voucher: Voucher | null;
  promotion: BankPromotion | null;
  acceptedCode: AcceptedVoucher | null;
  hasPoints: boolean;
  /** What the cart costs, its points already taken off. */
  total: number;
  isFreeShipping: boolean;
}

const isBelow = (amount?: number, limit?: number) =>
  amount !== undefined && limit !== undefined && amount < limit;

export function isVoucherAvailable(voucher: Voucher, choices: OfferChoices) {
  const { promotion, acceptedCode, hasPoints, isFreeShipping } = choices;
  return !(
    hasPoints ||
    acceptedCode ||
    voucher.disabled ||
    (voucher.discount_type === 'free_shipping' && isFreeShipping) ||
    isBelow(promotion?.total_paid_after_disc, voucher.rules?.order?.min_amount) ||
    isBelow(voucher.total_paid_after_discount, promotion?.min_order)
  );
}

export function isPromotionAvailable({ is_eligible, min_order = 0 }: BankPromotion, choices: OfferChoices) {
  const { voucher, acceptedCode, hasPoints, total } = choices;
  if (!is_eligible) return false;
  const discount = voucher ?? acceptedCode;
  if (discount) return (discount.total_paid_after_discount || total) > min_order;
  return !hasPoints || total > min_order;
}

export interface PointsStanding {
  points: number;
  isNewAccount: boolean;
  isEligibleToClaimPoint: boolean;
  isPointExceedLimit: boolean;
}

const MINIMUM_POINTS = 100;

/** Why a verified member cannot redeem. */
export function pointsNote({
  points,
  isNewAccount,
  isEligibleToClaimPoint,
  isPointExceedLimit,
}: PointsStanding) {
  if (isNewAccount) return t('KIVO_POINT_REDEEM_NOTES_MINIMUM_30_DAYS_CREATED');
  if (points < MINIMUM_POINTS || !(isPointExceedLimit || isEligibleToClaimPoint)) {
    return t('KIVO_POINT_REDEEM_NOTES_MINIMUM_100_POINT');
  }
  return isEligibleToClaimPoint ? '' : t('KIVO_POINT_REDEEM_NOTES_EXCEEDED_POINT');
}
