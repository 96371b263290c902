import type { Bag } from '@/stores/shop/bag/Bag';
import type { ApiFailure } from '@/types/api';
import type { CartItem } from '@/types/cart';
import { isTimeout, wasAnswered } from '@/utils/failure';

const PAUSE_MS = 1500;
const PATIENCE_MS = 30_000;

const pause = () => new Promise((resume) => setTimeout(resume, PAUSE_MS));

/** Until then, lines that are still in the cart say nothing: a service that gave no answer may be at work. */
function settledAfter(failure: ApiFailure) {
  if (isTimeout(failure)) return PATIENCE_MS;
  return wasAnswered(failure) ? 0 : 2 * PAUSE_MS;
}

/**
 * Whether `lines` were ordered in spite of `failure`, which takes them out of the cart. While the cart cannot be
 * fetched nobody knows, and a yes never invites a second order.
 */
export async function wereOrdered(bag: Bag, lines: CartItem[], failure: ApiFailure) {
  const start = Date.now();
  for (;;) {
    const elapsed = Date.now() - start;
    const { status } = await bag.getCartData();
    if (status === 'fulfilled') {
      const { products = [], unselected_products = [] } = bag.getCartResponse ?? {};
      const held = new Set([...products, ...unselected_products].map((line) => line.combination_id));
      if (!lines.every((line) => held.has(line.combination_id))) return true;
      if (elapsed >= settledAfter(failure)) return false;
    } else if (elapsed >= PATIENCE_MS) return true;
    await pause();
  }
}
