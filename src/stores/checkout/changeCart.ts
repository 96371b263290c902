import type { Outcome } from '@/stores/core/request';
import { whileLoading } from '@/stores/core/whileLoading';
import type { RootStore } from '@/stores/RootStore';
import type { Cart } from '@/types/cart';
import { isRefusal } from '@/utils/failure';

/**
 * Makes a change that moves the cart's totals. `flag` stays up until the new totals are fetched, also after a
 * change that nobody answered: it may have been made, which `isMade` tells from the fetched cart.
 */
export const changeCart = <Flag extends `${string}Loading`, Payload>(
  root: RootStore,
  topic: NoInfer<Record<Flag, boolean>>,
  flag: Flag,
  change: () => Promise<Outcome<Payload>>,
  isMade?: (cart: Cart) => boolean,
) =>
  whileLoading(topic, flag, async (): Promise<Outcome<Payload | null>> => {
    const outcome = await change();
    if (outcome.status === 'ignored') return outcome;
    if (outcome.status === 'rejected' && isRefusal(outcome.failure)) return outcome;
    // Only a sign-out leaves a fetch ignored, and then the caller must not go on either.
    const refetch = await root.shopStore.bag.getCartData();
    if (refetch.status === 'ignored') return refetch;
    const cart = refetch.status === 'fulfilled' && root.shopStore.bag.getCartResponse;
    return outcome.status === 'rejected' && cart && isMade?.(cart)
      ? { status: 'fulfilled', data: null }
      : outcome;
  });
