/*
 * Sets and clears a cart's voucher, bank promotion and points, and tells how many points can be
 * spent. Each change is checked first and then goes through `apply`, which writes it to the cart,
 * runs `dropLapsedOffers` and builds the answer. Voucher and points exclude each other: setting
 * either is refused while the cart holds the other.
 */
import type { AcceptedVoucher, BankPromotionChoice, PointsUsage, VoucherChoice } from '@/types/offers';
import { billOf, dropLapsedOffers, mostPointsFor } from '../../data/cart/bill';
import { cartAnswer } from '../../data/cart/cartAnswer';
import { ownCart, type StoredCart, wording } from '../../data/cart/carts';
import { voucherByCode, voucherError } from '../../data/cart/vouchers';
import { sum } from '../../data/orders/buildOrder';
import { ordersOf } from '../../data/orders/orders';
import { pointsOf } from '../../data/points';
import { refuse } from '../../kit/answers';
import type { Call, Routes } from '../../kit/call';
import { daysAgo } from '../../kit/time';

const POINT_STEPS = [100, 200, 300, 500, 1000, 2000, 5000, 10_000];
const POINTS_PER_DAY = 10_000;

/**
 * Cancelled orders give their points back to the allowance: 7,000 points redeemed in the counted
 * orders leave 3,000. The floor of 0 holds if they add up to more than the limit.
 */
function pointsLeftToday({ member }: Call) {
  const today = ordersOf(member).filter(
    (order) => order.created_at > daysAgo(1) && order.kivo_state !== 'Cancelled',
  );
  return Math.max(0, POINTS_PER_DAY - sum(today, (order) => order.total_redeem_point));
}

/**
 * The tightest bound wins: a balance of 800, 10,000 left today and a bill cap of 450 give 450.
 */
const redeemable = (call: Call, total: number) =>
  Math.min(pointsOf(call.member), pointsLeftToday(call), mostPointsFor(total));

/**
 * Callers pass a copy that already holds the wanted promotion, so a refusal leaves the stored
 * choice as it was.
 */
function checkBankPromotion(cart: StoredCart) {
  if (!billOf(cart).bankOffer)
    refuse(422, 'PROMOTION_NOT_APPLICABLE', 'Promo ini tidak berlaku untuk belanjaanmu');
}

function refuseMixing({ market }: StoredCart): never {
  const message = wording(
    market,
    'Kivo point tidak dapat digabung dengan voucher.',
    'Điểm KIVO không được áp dụng đồng thời với Voucher',
  );
  refuse(422, 'POINTS_WITH_VOUCHER', message);
}

/**
 * `Object.assign` writes into the given cart itself, so checks must come before this call. A field
 * passed as undefined clears that offer.
 */
const apply = (cart: StoredCart, choice: Partial<StoredCart>) =>
  cartAnswer(dropLapsedOffers(Object.assign(cart, choice)));

export const routes: Routes = {
  'POST /carts/voucher': (call): AcceptedVoucher => {
    const cart = ownCart(call);
    const { voucher_code, bank_promo } = call.body<VoucherChoice>();
    const voucher =
      voucherByCode(cart.market, voucher_code) ??
      refuse(
        422,
        'INVALID_VOUCHER',
        wording(cart.market, 'Kode voucher tidak ditemukan', 'Không tìm thấy mã voucher'),
      );
    const error = voucherError(voucher, cart, billOf(cart).subtotal);
    if (error) refuse(422, 'VOUCHER_NOT_APPLICABLE', error);
    if (cart.points) refuseMixing(cart);

    const choice = {
      voucherCode: voucher.code,
      bankPromotionId: bank_promo?.id_bank_promotion ?? cart.bankPromotionId,
    };
    // A promotion sent along is judged on a bill that already includes the new voucher. One kept
    // from before is not checked at this point.
    if (bank_promo) checkBankPromotion({ ...cart, ...choice });
    const { voucher_amount, total_amount_after_discount } = apply(cart, choice);
    return {
      code: voucher.code,
      type: voucher.discount_type,
      deduction_amount: voucher_amount,
      total_paid_after_discount: total_amount_after_discount,
    };
  },

  'DELETE /carts/voucher': (call) => apply(ownCart(call), { voucherCode: undefined }),

  'POST /carts/bank-promotion': (call) => {
    const choice = { bankPromotionId: call.body<BankPromotionChoice>().id_bank_promotion };
    checkBankPromotion({ ...ownCart(call), ...choice });
    return apply(ownCart(call), choice);
  },

  'DELETE /carts/bank-promotion': (call) => apply(ownCart(call), { bankPromotionId: undefined }),

  'GET /points': (call) => {
    // A missing or non-numeric total becomes 0; NaN would make each comparison below false.
    const most = redeemable(call, Number(call.filter.total_amount) || 0);
    // With 450 as the most, the steps 100, 200 and 300 are active and those from 500 up are not.
    return POINT_STEPS.map((points) => ({ points, is_active: points <= most }));
  },

  'GET /points/limit': pointsLeftToday,

  'POST /carts/points': (call) => {
    const cart = ownCart(call);
    const { points = 0 } = call.body<PointsUsage>();
    if (cart.voucherCode) refuseMixing(cart);
    // Only the fixed steps pass, so 150 is refused whatever the balance, and so is the default 0.
    // Clearing the points is left to the DELETE route.
    if (!POINT_STEPS.includes(points) || points > redeemable(call, billOf(cart).subtotal)) {
      refuse(
        422,
        'INVALID_POINTS',
        wording(cart.market, 'Jumlah poin ini tidak dapat digunakan', 'Không thể dùng số điểm này'),
      );
    }
    return apply(cart, { points });
  },

  'DELETE /carts/points': (call) => apply(ownCart(call), { points: 0 }),
};
