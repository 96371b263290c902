import type { Bag } from '@/stores/shop/bag/Bag';
import type { ApiFailure } from '@/types/api';
import type { CartItem } from '@/types/cart';
import { isTimeout, wasAnswered } from '@/utils/failure';

const PAUSE_MS = 1500;
const PATIENCE_MS = 60_000;

const pause = () => new Promise((resume) => setTimeout(resume, PAUSE_MS));

/** How many looks that find nothing changed make a no: a service that gave no answer may still be at work. */
function looksNeeded(failure: ApiFailure) {
  if (wasAnswered(failure)) return 1;
  return isTimeout(failure) ? 20 : 3;
}

/**
 * Whether `lines` were ordered in spite of `failure`, which takes them out of the cart. While the cart cannot be
 * fetched nobody knows, and a yes never invites a second order.
 */
export async function wereOrdered(bag: Bag, lines: CartItem[], failure: ApiFailure) {
  const deadline = Date.now() + PATIENCE_MS;
  for (let seen = 0; Date.now() < deadline; await pause()) {
    const { status } = await bag.getCartData();
    if (status !== 'fulfilled') continue;
    const { products = [], unselected_products = [] } = bag.getCartResponse ?? {};
    const held = new Set([...products, ...unselected_products].map((line) => line.combination_id));
    if (!lines.every((line) => held.has(line.combination_id))) return true;
    seen += 1;
    if (seen >= looksNeeded(failure)) return false;
  }
  return true;
}
