import { hasEGift } from '@/components/bag/cartRules';
import type { Cart } from '@/types/cart';
import type { GiftProduct, GiftPromotion } from '@/types/offers';
import type { ShippingOptions } from '@/types/shipping';

export const giftsOf = ({ discount_info, available_quota }: GiftPromotion) =>
  (discount_info?.applied_free_products ?? []).map((gift) => ({ available_quota, ...gift }));

export const isPickable = (gift: GiftProduct) =>
  gift.available_quota !== 0 &&
  gift.default_combination?.stock !== 0 &&
  Boolean(gift.is_in_stock) &&
  !gift.is_out_of_stock_tavrine;

/** The bag shows gifts and holds none yet. Until they are read again, the offers don't know of one just picked. */
export const mayLackGift = (cart: Cart | null) =>
  !hasEGift(cart) &&
  !cart?.is_beauty_trovia &&
  !cart?.products?.some((line) => line.applied_free_products_voucher_id);

/** A mandatory offer has a gift to give, and no gift is picked. */
export function awaitsGift(cart: Cart | null, offers: GiftPromotion[] | null) {
  if (!offers || !mayLackGift(cart) || offers.flatMap(giftsOf).some((gift) => gift.is_picked)) return false;
  return offers
    .filter((offer) => offer.is_mandatory)
    .flatMap(giftsOf)
    .some((gift) => gift.is_applied_free_product && isPickable(gift));
}

interface Situation {
  cart: Cart | null;
  options: ShippingOptions | null;
  /** Nobody knows the options, where otherwise there are none for lack of an address. */
  haveOptionsFailed: boolean;
  hasOrdered: boolean;
  isItemExistInStore: boolean;
}

export function nextStep({ cart, options, haveOptionsFailed, hasOrdered, isItemExistInStore }: Situation) {
  if (hasEGift(cart)) return !options && !haveOptionsFailed && hasOrdered ? 'addressForm' : 'checkout';
  if (haveOptionsFailed) return 'stay';
  const mayCollect = !cart?.is_beauty_trovia && isItemExistInStore && (!options || options.self_pick_up);
  if (mayCollect) return 'deliveryChoice';
  return options ? 'checkout' : 'addressForm';
}
