import { shippingService } from '@/services/shipping';
import { type Outcome, request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { RootStore } from '@/stores/RootStore';
import type { ApiFailure } from '@/types/api';
import type { ShippingOption, ShippingOptions, UndeliverableLines } from '@/types/shipping';
import { isEmpty, sortArrayWithRegularAndSamedayFirst } from '@/utils/lists';

const deliveriesAmong = (options: ShippingOptions | null) =>
  sortArrayWithRegularAndSamedayFirst(
    Object.entries(options ?? {}).flatMap(([kind, option]) =>
      option && kind !== 'self_pick_up' ? [option] : [],
    ),
  );

/** The ways the cart can reach its delivery address. */
export class Delivery {
  getCartShippingLoading = false;
  getCartShippingResponse: ShippingOptions | null = null;
  getCartShippingError: ApiFailure | null = null;
  /** Every option but in-store pickup, the regular one first. */
  mappedCartShippingList: ShippingOption[] | null = null;
  mappedNonInstantList: UndeliverableLines[] | null = null;

  constructor(private readonly root: RootStore) {
    makeTopic(this);
  }

  /** `done` runs when the fetch ends, however it ends. */
  async getCartShippingData(done?: () => void) {
    const outcome = await this.fetchOptions();
    done?.();
    return outcome;
  }

  mappNonInstantShippingList() {
    const lines = this.root.shopStore.bag.getCartResponse?.products ?? [];
    this.mappedNonInstantList = (this.mappedCartShippingList ?? []).map(({ _id, unavailable_products }) => ({
      id: _id,
      unavailable_products: lines.filter((line) =>
        unavailable_products?.some(({ combination_id }) => combination_id === line.combination_id),
      ),
    }));
  }

  private async fetchOptions(): Promise<Outcome<ShippingOptions | null>> {
    this.mappedNonInstantList = null;
    const cart = this.root.shopStore.bag.getCartResponse;
    if (!cart) {
      this.getCartShippingError = { reason: 'No cart is loaded' };
      return { status: 'rejected', failure: this.getCartShippingError };
    }

    const { address, total_amount_after_discount } = cart;
    const conditions = { address_id: address?._id ?? '', total_amount_after_discount };
    return request(this, 'getCartShipping', () => shippingService.getCartShipping(conditions), {
      select: (options) => (isEmpty(options) ? null : options),
      onSuccess: (options) => this.offer(deliveriesAmong(options)),
      onFailure: ({ status }) => {
        // 404 says the cart has no options at all; the held ones are those of an earlier address.
        if (status === 404) this.getCartShippingResponse = null;
        this.offer(status === 404 ? null : this.mappedCartShippingList);
      },
    });
  }

  private offer(options: ShippingOption[] | null) {
    this.mappedCartShippingList = options;
    this.mappNonInstantShippingList();
  }
}
