import {
  API_CARTS,
  API_EXTRA_BAGS_CART,
  API_GIFT_WITH_PURCHASE,
  API_POINT_CART,
  API_SPECIAL_PROMOTIONS,
} from '@/config/endpoints';
import { client } from '@/services/http/client';
import { repeatablePost } from '@/services/http/make';
import { read, readCount } from '@/services/http/read';
import type { ApiResponse } from '@/types/api';
import type { Cart } from '@/types/cart';
import type {
  BankPromotionChoice,
  ExtraBag,
  ExtraBagRequest,
  GiftPromotion,
  PointOption,
  PointsUsage,
  SpecialPriceProduct,
} from '@/types/offers';

interface BagTotal {
  finalAmount?: number;
}

const forTotal = ({ finalAmount }: BagTotal) => ({
  filter: JSON.stringify({ final_amount: finalAmount }),
  skip: 0,
  limit: 5,
});

export const offers = {
  getSpecialPriceProduct: (total: BagTotal) =>
    read<SpecialPriceProduct[]>(API_SPECIAL_PROMOTIONS, forTotal(total)),

  getGiftWithPurchase: (total: BagTotal) =>
    read<GiftPromotion[] | GiftPromotion | null>(API_GIFT_WITH_PURCHASE, forTotal(total)),

  setBankPromotion: ({ data }: { data: BankPromotionChoice }) =>
    repeatablePost<Cart>(`${API_CARTS}/bank-promotion`, data),

  deleteBankPromotion: ({ data }: { data: Pick<Cart, 'bank_promotion_voucher_applied' | '_id'> }) =>
    client.delete<ApiResponse<Cart>>(`${API_CARTS}/bank-promotion`, { data }),

  getEligiblePoints: ({ totalAmount }: { totalAmount?: number }) =>
    read<PointOption[]>(API_POINT_CART, {
      filter: JSON.stringify({ is_new_ui: true, total_amount: totalAmount, is_active_only: true }),
    }),

  /** The points the user may still redeem today. */
  getLimitPoints: () => readCount(`${API_POINT_CART}/limit`),

  editPointsUsage: ({ points, type, cartId }: PointsUsage) =>
    type === 'DELETE'
      ? client.delete<ApiResponse<Cart>>(`${API_CARTS}/points`, { data: { points, _id: cartId } })
      : repeatablePost<Cart>(`${API_CARTS}/points`, { points }),

  getExtraBag: () => read<ExtraBag[]>(API_EXTRA_BAGS_CART, { filter: JSON.stringify({ is_active: true }) }),

  applyExtraBag: ({ data }: { data: ExtraBagRequest }) => repeatablePost<Cart>(API_EXTRA_BAGS_CART, data),
};
