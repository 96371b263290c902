import { svgIcons } from '@/assets';
import type { Voucher } from '@/types/offers';

export function voucherKind({ discount_type, free_products_type }: Voucher) {
  if (discount_type !== 'free_products') return { icon: svgIcons.PROMO_EXTRA_ICON, label: 'Discount' };
  return String(free_products_type).includes('bogo')
    ? { icon: svgIcons.PROMO_BUY_1_GET_1, label: 'Buy 1 Get 1' }
    : { icon: svgIcons.PROMO_GIFT_ICON, label: 'Free Gift' };
}
