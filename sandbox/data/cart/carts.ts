import type { CartLineRequest, EGiftInfo } from '@/types/cart';
import { found } from '../../kit/answers';
import type { Call } from '../../kit/call';
import { table } from '../../kit/state';
import type { Market } from '../accounts';

export interface StoredLine extends CartLineRequest {
  combination_id: string;
  is_selected: boolean;
  egift_info?: EGiftInfo;
}

/** Only what the member chose. Prices and totals are worked out for each answer. */
export interface StoredCart {
  _id: string;
  user_id: string;
  market: Market;
  lines: StoredLine[];
  address_id?: string;
  voucherCode?: string;
  bankPromotionId?: string;
  points?: number;
  extraBagId?: string;
}

/** A member has at most one cart in each market. */
export const carts = table<StoredCart>();

export const findCart = ({ member, market }: Call) =>
  carts.find((cart) => cart.user_id === member._id && cart.market === market);

export const ownCart = (call: Call) => found(findCart(call), 'Cart');

export const selectedLines = ({ lines }: StoredCart) => lines.filter((line) => line.is_selected);

/** A gift or a special price: something that the rest of the cart has to earn. */
export const isPerk = (line: CartLineRequest) =>
  Boolean(line.is_applied_free_product || line.is_special_price);

/** The text for a market. */
export const wording = (market: Market, id: string, vn: string) => (market === 'vn' ? vn : id);
