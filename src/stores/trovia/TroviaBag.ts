import { cartService } from '@/services/cart';
import type { ApiFailure } from '@/types/api';
import type { BagChange, Cart } from '@/types/cart';
import { showFailure } from '@/utils/toast';
import { submit } from '../core/request';
import { makeTopic } from '../core/topic';
import type { RootStore } from '../RootStore';

const RECOUNT_DELAY_MS = 1000;

/** The bag holds ordinary lines; the screen asks before it sends the line again with `is_confirm`. */
export const isCartTypeConflict = (failure: ApiFailure | null) => failure?.errorCode === 'CONFLICT_CART_TYPE';

/** Sends the lines of Trovia products to the bag. */
export class TroviaBag {
  postAddToBagLoading = false;
  postAddToBagResponse: Cart | null = null;
  postAddToBagError: ApiFailure | null = null;

  constructor(private readonly root: RootStore) {
    makeTopic(this);
  }

  async addToBag({ data, callback }: Pick<BagChange, 'data' | 'callback'>) {
    const { bag, counters, lostChange } = this.root.shopStore;
    const { getCartResponse: before } = bag;
    const add = lostChange.orFind(data, () => cartService.updateCart({ data }));
    const outcome = await submit(this, 'postAddToBag', add, {
      onSuccess: (cart) => {
        bag.keepAnswer(cart, before);
        callback?.();
      },
      onFailure: (failure) => isCartTypeConflict(failure) || showFailure(failure),
    });
    setTimeout(counters.getCounterCartData, RECOUNT_DELAY_MS);
    return outcome;
  }
}
