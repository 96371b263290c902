import { cartService } from '@/services/cart';
import { type Outcome, submit } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { RootStore } from '@/stores/RootStore';
import type { Address } from '@/types/address';
import type { ApiFailure } from '@/types/api';
import type { Cart } from '@/types/cart';
import type { PickupStore } from '@/types/offlineStore';
import { showFailure } from '@/utils/toast';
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
    const { getCartResponse, savedCartId } = this.root.shopStore.bag;
    const cartId = getCartResponse?._id ?? savedCartId ?? '';
    const send = () =>
      submit(this, 'updateCartShippingAddress', () =>
        cartService.updateCartShippingAddress({ cartId, addressId }),
      );

    const outcome = await (source === 'CheckoutStepOneScreen' ? this.redirectOrder(addressId, send) : send());
    if (outcome.status === 'rejected') showFailure(outcome.failure);
    if (outcome.status === 'fulfilled') onSuccess?.();
    return outcome;
  }

  /** The order goes where the fetched cart says, so without it nothing has changed. */
  private async redirectOrder(addressId: string, change: () => Promise<Outcome<unknown>>) {
    const isMade = ({ address }: Cart) => address?._id === addressId;
    const outcome = await changeCart(this.root, this, 'updateCartShippingAddressLoading', change, isMade);
    const { getCartError: failure } = this.root.shopStore.bag;
    return outcome.status === 'fulfilled' && failure ? ({ status: 'rejected', failure } as const) : outcome;
  }
}
