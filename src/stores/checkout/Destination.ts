import { cartService } from '@/services/cart';
import { type Outcome, submit } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { RootStore } from '@/stores/RootStore';
import type { Address } from '@/types/address';
import type { ApiFailure } from '@/types/api';
import type { PickupStore } from '@/types/offlineStore';
import { failureText } from '@/utils/failure';
import { showErrorToast } from '@/utils/toast';
import { changeCart } from './changeCart';

interface AddressChoice {
  addressId: string;
  source?: string;
  onSuccess?: () => void;
}

/** Where the order goes: the cart's delivery address, or a store to collect it from. */
export class Destination {
  selectedStorePickup: PickupStore | null = null;
  defaultAddress: Address | null = null;

  updateCartShippingAddressLoading = false;
  updateCartShippingAddressError: ApiFailure | null = null;

  constructor(private readonly root: RootStore) {
    makeTopic(this);
  }

  setSelectedStorePickup(store?: PickupStore | null) {
    this.selectedStorePickup = store ?? null;
  }

  /** Without an address, takes the account's main one. */
  getDefaultAddress(address?: Address) {
    const account = this.root.reviewStore.account.getUsersAccountResponse;
    this.defaultAddress = address ?? account?.address?.find(({ _id }) => _id === account.address_id) ?? null;
  }

  async updateCartShippingAddressData({ addressId, source, onSuccess }: AddressChoice) {
    const { bag } = this.root.shopStore;
    const cartId = bag.getCartResponse?._id ?? bag.savedCartId ?? '';
    const send = () =>
      submit(this, 'updateCartShippingAddress', () =>
        cartService.updateCartShippingAddress({ cartId, addressId }),
      );

    let outcome: Outcome<unknown>;
    if (source === 'CheckoutStepOneScreen') {
      outcome = await changeCart(this.root, this, 'updateCartShippingAddressLoading', send);
      // The order goes where the fetched cart says, whatever became of the change's own answer.
      const { getCartError, getCartResponse } = bag;
      if (outcome.status === 'fulfilled' && getCartError)
        outcome = { status: 'rejected', failure: getCartError };
      else if (outcome.status === 'rejected' && !getCartError && getCartResponse?.address?._id === addressId)
        outcome = { status: 'fulfilled', data: null };
    } else outcome = await send();

    if (outcome.status === 'rejected') showErrorToast(failureText(outcome.failure));
    if (outcome.status === 'fulfilled') onSuccess?.();
    return outcome;
  }
}
