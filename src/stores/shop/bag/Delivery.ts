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

/** The fee before discounts can come as text, which equals no cost. */
const withNumericFees = (options: ShippingOptions | null): ShippingOptions =>
  Object.fromEntries(
    Object.entries(options ?? {}).map(([kind, option]) => [
      kind,
      option && {
        ...option,
        actual_shipping_fee: option.actual_shipping_fee && Number(option.actual_shipping_fee),
      },
    ]),
  );

/** The ways the cart can reach its delivery address. */
export class Delivery {
  getCartShippingLoading = false;
  getCartShippingResponse: ShippingOptions | null = null;
  getCartShippingError: ApiFailure | null = null;
  /** Every option but in-store pickup, the regular one first. */
  mappedCartShippingList: ShippingOption[] | null = null;
  mappedNonInstantList: UndeliverableLines[] | null = null;
  private pricedFor = '';

  constructor(private readonly root: RootStore) {
    makeTopic(this);
  }

  /** What of the cart decides the fees. */
  get feeBasis() {
    const { address, total_amount_after_discount, applied_voucher_free_shipping } =
      this.root.shopStore.bag.getCartResponse ?? {};
    return [address?._id, total_amount_after_discount, Boolean(applied_voucher_free_shipping)].join();
  }

  /** The options, unless the cart has changed since they were fetched. */
  get currentOptions() {
    return this.pricedFor === this.feeBasis ? this.getCartShippingResponse : null;
  }

  /** The options are unknown, where a 404 says that the cart has none for lack of an address. */
  get hasFailed() {
    return this.getCartShippingError !== null && this.getCartShippingError.status !== 404;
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
    const { feeBasis } = this;
    const conditions = { address_id: address?._id ?? '', total_amount_after_discount };
    return request(this, 'getCartShipping', () => shippingService.getCartShipping(conditions), {
      select: (options) => (isEmpty(options) ? null : withNumericFees(options)),
      onSuccess: (options) => {
        this.pricedFor = feeBasis;
        this.offer(deliveriesAmong(options));
      },
      // The held options may be those of an earlier address or total, and would be charged.
      onFailure: () => {
        this.getCartShippingResponse = null;
        this.offer(null);
      },
    });
  }

  private offer(options: ShippingOption[] | null) {
    this.mappedCartShippingList = options;
    this.mappNonInstantShippingList();
  }
}
