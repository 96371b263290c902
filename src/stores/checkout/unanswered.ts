import type { Answer } from '@/stores/core/request';
import type { Bag } from '@/stores/shop/bag/Bag';
import type { ApiFailure } from '@/types/api';
import type { CartItem } from '@/types/cart';
import { isRefusal, isTimeout, toApiFailure, wasAnswered } from '@/utils/failure';

const PAUSE_MS = 1500;
const PATIENCE_MS = 60_000;

const pause = () => new Promise((resume) => setTimeout(resume, PAUSE_MS));

/**
 * Sends a change. Without an answer, or when the service broke down, it may have been made all the same:
 * `findOut` then gives what the answer would have held, or nothing if it was not made.
 */
export const orFindOut =
  <Payload>(
    send: () => Promise<Answer<Payload>>,
    findOut: (failure: ApiFailure) => Promise<Answer<Payload> | undefined>,
  ) =>
  async () => {
    try {
      return await send();
    } catch (error) {
      const failure = toApiFailure(error);
      const found = isRefusal(failure) ? undefined : await findOut(failure);
      if (found) return found;
      throw error;
    }
  };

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
