import { hasEGift } from '@/components/bag/cartRules';
import { t } from '@/i18n';
import type { Cart } from '@/types/cart';
import type { ShippingOption } from '@/types/shipping';
import { clipHtml } from '@/utils/clipHtml';

export type BagInfoCard =
  | { type: 'verifyPhone' | 'egift' | 'freeShipping' }
  | { type: 'shippingPromotion'; maxDiscount: number; minOrder: number }
  | { type: 'spendMore'; remaining: number; minOrder: number }
  | { type: 'giftMessage'; message: string };

const MESSAGE_LENGTH = 90;
const MESSAGE_LINES = 2;

function shippingCard(cart: Cart, regular: ShippingOption): BagInfoCard | undefined {
  const { max_discount: maxDiscount, min_order: minOrder } = regular.free_shipping_rules ?? {};
  if (regular.cost === 0 && (!maxDiscount || minOrder === 0)) return { type: 'freeShipping' };
  if (!minOrder) return undefined;
  if (regular.free_shipping_voucher_applied && maxDiscount) {
    return { type: 'shippingPromotion', maxDiscount, minOrder };
  }
  const remaining = minOrder - (cart.total_without_shipping || cart.total_amount_after_discount || 0);
  const paysInFull = regular.actual_shipping_fee === regular.cost;
  return paysInFull && remaining >= 0 ? { type: 'spendMore', remaining, minOrder } : undefined;
}

export function infoCardsOf(cart: Cart, regular: ShippingOption | undefined, isVerified: boolean) {
  const cards: BagInfoCard[] = isVerified ? [] : [{ type: 'verifyPhone' }];
  if (hasEGift(cart)) return cards.concat({ type: 'egift' });
  const shipping = regular && shippingCard(cart, regular);
  if (shipping) cards.push(shipping);
  if (cart.gwp_error_message) cards.push({ type: 'giftMessage', message: cart.gwp_error_message });
  return cards;
}

/** The promotion's markup as one short run of text, ending in "read more" where it was cut. */
export function clipMessage(message: string) {
  const marker = message.length > MESSAGE_LENGTH ? `... <strong>${t('read more')}</strong>` : '';
  const isCut = clipHtml(message, MESSAGE_LENGTH, MESSAGE_LINES).includes('…');
  // The marker takes its room from the text, so that both fit two lines. Large text takes more of them: a
  // limit where it is drawn would cut the marker off.
  const length = isCut && marker ? MESSAGE_LENGTH - `... ${t('read more')}`.length : MESSAGE_LENGTH;
  const html = clipHtml(message, length, MESSAGE_LINES)
    .replace('…', marker)
    .replace(/<\/?(ul|li|p)(\s[^>]*)?>/g, '');
  return { html, hasMore: html.includes(t('read more')) };
}
