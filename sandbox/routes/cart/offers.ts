/*
 * Lists what a cart can gain: gifts, special prices, extra bags and vouchers. `POST /extrabags`
 * stores the chosen bag's id on the cart. Several voucher routes share `listVouchers`, and the
 * member's own list goes further by pricing each voucher against the current cart.
 */
import type { ExtraBagRequest } from '@/types/offers';
import { billOf } from '../../data/cart/bill';
import { cartAnswer } from '../../data/cart/cartAnswer';
import { findCart, ownCart, selectedLines } from '../../data/cart/carts';
import { extraBagsOf } from '../../data/cart/extraBags';
import { giftPromotions, specialPriceProducts } from '../../data/cart/perks';
import {
  FIRST_PURCHASE_CODE,
  hasOrdered,
  publicVouchers,
  voucherByCode,
  voucherError,
} from '../../data/cart/vouchers';
import { findProduct } from '../../data/catalog/products';
import { found } from '../../kit/answers';
import type { Call, Routes } from '../../kit/call';
import { paged } from '../../kit/list';

// Every public voucher holds for the whole range, and in the stores too.
const listVouchers = (call: Call) => paged(publicVouchers(call.market), call);

export const routes: Routes = {
  'GET /free-gwp-products': (call) => paged(giftPromotions(call.market, findCart(call)), call),

  'GET /special-price-products': (call) => paged(specialPriceProducts(call.market, findCart(call)), call),

  'GET /extrabags': (call) => {
    const cart = findCart(call);
    // The same product list goes on each bag. It holds the ids of the selected lines and is empty
    // without a cart.
    const products = cart ? selectedLines(cart).map(({ id }) => ({ id })) : [];
    return extraBagsOf(call.market).map((bag) => ({ ...bag, products }));
  },

  'POST /extrabags': (call) => {
    const cart = ownCart(call);
    const { action, id } = call.body<ExtraBagRequest>();
    // The bag must exist in this market even when the request is to take it off.
    const bag = found(
      extraBagsOf(call.market).find(({ _id }) => _id === id),
      'Extra bag',
    );
    // Any action other than `apply` clears the bag, and applying another one replaces the first,
    // since the cart holds a single id.
    cart.extraBagId = action === 'apply' ? bag._id : undefined;
    return cartAnswer(cart);
  },

  'GET /user/me/vouchers': (call) => {
    const cart = ownCart(call);
    // The subtotal does not depend on the voucher being tried, so it is worked out once, ahead of
    // the loop.
    const { subtotal } = billOf(cart);
    return listVouchers(call).map((voucher) => {
      const error = voucherError(voucher, cart, subtotal);
      // Each voucher is priced on a copy of the cart without points or bank promotion, so the
      // total shows what that voucher does by itself and the trial code never lands on the stored
      // cart.
      const { total } = billOf({ ...cart, voucherCode: voucher.code, points: 0, bankPromotionId: undefined });
      // A voucher that cannot be used stays in the list, disabled and with its reason.
      return { ...voucher, error, disabled: error !== undefined, total_paid_after_discount: total };
    });
  },

  'GET /user/me/vouchers/:code': (call) => {
    const voucher = voucherByCode(call.member.market, call.param('code'));
    // An unknown code gives an empty list, not an error.
    return voucher ? [voucher] : [];
  },

  'GET /first-purchase-voucher': ({ member, market }) =>
    hasOrdered(member._id) ? null : voucherByCode(market, FIRST_PURCHASE_CODE),

  'GET /vouchers/products/:id': (call) =>
    findProduct(call.market, call.param('id'))?.classification === 'egift' ? [] : listVouchers(call),
  // A discount's code is shown at the cashier; the others apply by themselves.
  'GET /vouchers/stores': (call) =>
    listVouchers(call).map((voucher) => ({
      ...voucher,
      voucher_type: voucher.discount_type === 'free_shipping' ? 'automatic' : 'manual',
    })),
  'GET /brand/:id/vouchers': listVouchers,
  'GET /category/:id/vouchers': listVouchers,
};
