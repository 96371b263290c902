import type { Bag } from '@/stores/shop/bag/Bag';
import type { ApiFailure } from '@/types/api';
import type { CartItem } from '@/types/cart';
import { wasMade } from './wasMade';

/**
 * Whether `lines` were ordered in spite of `failure`, which takes them out of the cart. If nobody can tell, they
 * count as ordered: a yes never invites a second order.
 */
export async function wereOrdered(bag: Bag, lines: CartItem[], failure: ApiFailure) {
  const areGone = await wasMade(failure, async () => {
    const { status } = await bag.getCartData();
    if (status !== 'fulfilled') return undefined;
    const { products = [], unselected_products = [] } = bag.getCartResponse ?? {};
    const held = new Set([...products, ...unselected_products].map((line) => line.combination_id));
    return !lines.every((line) => held.has(line.combination_id));
  });
  return areGone ?? true;
}
