import { sum } from '../orders/buildOrder';
import { bankDiscount, bankOfferById } from '../payment/bankPromotions';
import { cartItem } from './cartItem';
import { isPerk, type StoredCart, selectedLines } from './carts';
import { extraBagsOf } from './extraBags';
import { hasEarned } from './perks';
import { POINT_VALUE } from './priceRules';
import { voucherByCode, voucherError, voucherWorth } from './vouchers';

/** Points pay for at most half of the products. */
export const mostPointsFor = (subtotal: number) => Math.floor(subtotal / 2 / POINT_VALUE);

/** What the selected lines cost. An offer whose condition the cart does not meet counts for nothing. */
export function billOf(cart: StoredCart) {
  const { market } = cart;
  const items = selectedLines(cart).map((line) => cartItem(market, line));
  const subtotal = sum(items, (item) => item.price_after_discount);

  const chosenVoucher = voucherByCode(market, cart.voucherCode);
  const voucher = chosenVoucher && !voucherError(chosenVoucher, cart, subtotal) ? chosenVoucher : undefined;
  const worth = voucher ? voucherWorth(voucher, subtotal) : 0;
  const voucherAmount = Math.min(worth, subtotal);

  const points = cart.points && cart.points <= mostPointsFor(subtotal) ? cart.points : 0;
  const beforeBank = subtotal - voucherAmount - points * POINT_VALUE;

  const chosenOffer = bankOfferById(market, cart.bankPromotionId);
  const bankOffer = chosenOffer && beforeBank >= chosenOffer.min_order ? chosenOffer : undefined;
  const bankAmount = bankOffer ? bankDiscount(bankOffer, beforeBank) : 0;

  const extraBag =
    items.length > 0 ? extraBagsOf(market).find(({ _id }) => _id === cart.extraBagId) : undefined;

  return {
    items,
    subtotal,
    voucher,
    voucherAmount,
    voucherRemainder: worth - voucherAmount,
    shippingCover: voucher?.discount_info?.shipping_fee_discount ?? 0,
    points,
    bankOffer,
    bankAmount,
    extraBag,
    troviaPoints: sum(items, (item) => item.total_point),
    total: beforeBank - bankAmount + (extraBag?.fee ?? 0),
  };
}

export type Bill = ReturnType<typeof billOf>;

/** After a change: takes off the cart what it no longer qualifies for. A special price is only unticked. */
export function dropLapsedOffers(cart: StoredCart) {
  const lapsed = cart.lines.filter((line) => isPerk(line) && !hasEarned(cart, line));
  for (const line of lapsed) line.is_selected = false;
  cart.lines = cart.lines.filter((line) => !(line.is_applied_free_product && !line.is_selected));

  // A Trovia cart combines with no discount, and has no control to take one off.
  const isTrovia = cart.lines.some((line) => line.aurelot_id);
  const { voucher, points, bankOffer }: Partial<Bill> = isTrovia ? {} : billOf(cart);
  Object.assign(cart, { voucherCode: voucher?.code, points, bankPromotionId: bankOffer?.id_bank_promotion });
  return cart;
}
