import type { Cart, CartItem, FreeProduct } from '@/types/cart';
import { idOf } from '../../kit/random';
import type { Market } from '../accounts';
import { addressesOf, defaultAddressOf } from '../addresses';
import { priceText } from '../catalog/prices';
import { pointsEarnedOn, sum } from '../orders/buildOrder';
import { billOf } from './bill';
import { cartItem, variantOf } from './cartItem';
import { isPerk, type StoredCart, wording } from './carts';
import { giftPerks, qualifyingTotal } from './perks';
import { POINT_VALUE } from './priceRules';

const UNITS_PER_KILOGRAM = 5;

/** The address chosen for the cart, or else the member's main one. */
function addressOfCart({ user_id, address_id }: StoredCart) {
  const member = { _id: user_id };
  return addressesOf(member).find(({ _id }) => _id === address_id) ?? defaultAddressOf(member);
}

/** The second unit of each buy-one-get-one line. */
export const freeProductsOf = (market: Market, items: CartItem[]) =>
  items.flatMap(({ id, combination_id, quantity, detail, ...line }): (FreeProduct & { id: number })[] => {
    const { product } = variantOf(market, { id, combination_id });
    if (!product.is_buy_one_get_one_free || line.aurelot_id || isPerk({ id, quantity, ...line })) return [];
    const { name, brand, images } = product;
    return [
      {
        _id: idOf(`free ${combination_id}`),
        id,
        combination_id,
        name,
        brand,
        quantity,
        product: { ...detail, images },
      },
    ];
  });

function giftHint(cart: StoredCart) {
  const missing = (giftPerks(cart.market)[0]?.minimum ?? 0) - qualifyingTotal(cart);
  if (missing <= 0) return undefined;
  const more = `<strong>${priceText(missing, cart.market)}</strong>`;
  return wording(
    cart.market,
    `<p>Tambah ${more} lagi untuk memilih hadiah gratis.</p>`,
    `<p>Mua thêm ${more} để chọn quà tặng.</p>`,
  );
}

/** The cart as the service answers it; an empty record when there is nothing in it. */
export function cartAnswer(cart: StoredCart | undefined): Cart {
  if (!cart?.lines.length) return {};
  const { _id, market, lines } = cart;
  const { items, subtotal, total, voucher, bankOffer, extraBag, ...bill } = billOf(cart);
  const address = addressOfCart(cart);
  const total_quantity = sum(items, (item) => item.quantity);

  return {
    _id,
    address_id: address?._id,
    address,
    products: items,
    unselected_products: lines.filter((line) => !line.is_selected).map((line) => cartItem(market, line)),
    free_products: freeProductsOf(market, items),
    is_beauty_trovia: lines.some((line) => line.aurelot_id),

    total_amount: subtotal,
    total_point: bill.troviaPoints,
    total_amount_after_discount: total,
    total_without_shipping: total,
    total_price_after_shipping: total,
    total_extra_charge: extraBag?.fee ?? 0,
    total_discount_amount:
      bill.voucherAmount + bill.bankAmount + bill.points * POINT_VALUE + bill.shippingCover,
    total_quantity,
    total_weight: total_quantity / UNITS_PER_KILOGRAM,
    convenience_fee: 0,

    voucher_id: voucher?._id,
    voucher_code: voucher?.code,
    voucher_amount: bill.voucherAmount,
    applied_voucher_free_shipping: bill.shippingCover > 0,
    max_shipping_discount: bill.shippingCover,
    discount: {
      applied_vouchers: voucher ? [{ is_applied: true }] : [],
      voucher_amount_remaining: bill.voucherRemainder,
    },
    bank_promotion_voucher_applied: bankOffer && {
      bank_promotion_id: bankOffer.id_bank_promotion,
      bank_name: bankOffer.bank_name,
      bin_codes: bankOffer.bin_codes,
      amount: bill.bankAmount,
    },
    point_applied: bill.points,
    extra_bag_rules: extraBag ? [extraBag] : [],
    beauty_points_earned: pointsEarnedOn(total, market),
    gwp_error_message: giftHint(cart),
  };
}
