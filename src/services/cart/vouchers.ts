import {
  API_BRAND_CART,
  API_CARTS,
  API_CATEGORY_CART,
  API_VOUCHERS_CART,
  PORT_CART,
  PORT_ME_USER_CART,
} from '@/config/endpoints';
import { client } from '@/services/http/client';
import { repeatablePost } from '@/services/http/make';
import { read } from '@/services/http/read';
import type { ApiResponse, ListQuery } from '@/types/api';
import type { Cart } from '@/types/cart';
import type { AcceptedVoucher, Voucher, VoucherChoice } from '@/types/offers';
import { path } from '@/utils/address';

const CART_VOUCHER = `${API_CARTS}/voucher`;

const listVouchers = read<Voucher[]>;

export const vouchers = {
  getSpecialVoucher: ({ productId }: { productId: number | string }) =>
    listVouchers(path`${API_VOUCHERS_CART}/products/${productId}`, {
      filter: JSON.stringify({ is_display_tavrine: true, use_sort: true }),
      sort: '-created_at',
    }),

  getSpecialPromoData: (brandId: number | string, query?: ListQuery) =>
    listVouchers(path`${API_BRAND_CART}/${brandId}/vouchers`, query),

  getListVoucher: (categoryId: number | string) =>
    listVouchers(path`${API_CATEGORY_CART}/${categoryId}/vouchers`, {
      fields: '_id,name,discount_type,free_products_type,voucher_info,image,to_date,code',
      sort: '-created_at',
    }),

  getStorePromotion: (query?: ListQuery) => listVouchers(`${API_VOUCHERS_CART}/stores`, query),

  getFirstPurchaseVoucher: () => read<Voucher | null>(`${PORT_CART}/first-purchase-voucher`),

  getVoucher: ({ cartId }: { cartId?: string }) =>
    listVouchers(`${PORT_ME_USER_CART}/vouchers`, {
      filter: JSON.stringify({ cart_id: cartId }),
      skip: 0,
      limit: 10,
    }),

  setVoucher: ({ data }: { data: VoucherChoice }) => repeatablePost<AcceptedVoucher>(CART_VOUCHER, data),

  checkVoucher: (code: string) => repeatablePost<AcceptedVoucher>(CART_VOUCHER, { voucher_code: code }),

  deleteVoucher: ({ data }: { data: Pick<Cart, 'voucher_id' | '_id'> }) =>
    client.delete<ApiResponse<Cart>>(CART_VOUCHER, { data }),
};
