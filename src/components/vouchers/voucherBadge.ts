import type { Voucher } from '@/types/offers';

export type VoucherBadge = 'buy_one_get_one' | 'free_shipping' | 'love_percentage' | 'gift';

/** A chip knows a voucher for the next purchase by its type, the sheet by its flag. */
export function voucherBadge(voucher: Voucher, place: 'chip' | 'sheet'): VoucherBadge {
  const { discount_type: type, free_products_type, next_purchase_voucher } = voucher;
  const isForNextPurchase = place === 'chip' ? type === 'next_purchase_voucher' : next_purchase_voucher;

  if (type === 'free_products' && free_products_type?.includes('bogo')) return 'buy_one_get_one';
  if (type === 'free_shipping' || type === 'shipping') return 'free_shipping';
  return type === 'percentage' || type === 'amount' || isForNextPurchase ? 'love_percentage' : 'gift';
}
