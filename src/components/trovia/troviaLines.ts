import type { CartLineRequest } from '@/types/cart';
import type { TroviaProduct } from '@/types/trovia';
import type { CombinationPick } from '@/types/variantPick';

/** "redeem" pays with points. */
export type PaymentKind = 'redeem' | 'addtobag';

const buyOption = (kind: PaymentKind) => (kind === 'redeem' ? 'point' : 'amount');

export const isPackProduct = ({ classification }: TroviaProduct) => classification === 'bundle_virtual';

export const directLine = ({ id, combinations }: TroviaProduct, kind: PaymentKind): CartLineRequest => ({
  combination_id: combinations?.[0]?._id,
  is_applied_free_product: false,
  is_special_price: false,
  pack: [],
  special_price_voucher_id: '',
  id,
  quantity: 1,
  aurelot_id: combinations?.[0]?.id_aurelot,
  buy_option: buyOption(kind),
});

/** The line for what the variant sheet returned: one variant, or one for each member of a pack. */
export function pickedLine(
  product: TroviaProduct,
  picks: CombinationPick[],
  kind: PaymentKind,
): CartLineRequest {
  if (isPackProduct(product)) {
    return {
      combination_id: product.default_combination?._id,
      id: product.id,
      quantity: 1,
      is_pack: true,
      pack: picks,
      aurelot_id: product.combinations?.[0]?.id_aurelot,
      buy_option: buyOption(kind),
    };
  }
  return {
    combination_id: picks[0]?.combination_id,
    id: product.id,
    quantity: 1,
    is_applied_free_product: false,
    is_special_price: false,
    special_price_voucher_id: '',
    aurelot_id: picks[0]?.aurelot_id ?? '',
    buy_option: buyOption(kind),
  };
}
