import { publicApiService } from '@/services/publicApi';
import { followedBy } from '@/stores/core/followedBy';
import { request, submit } from '@/stores/core/request';
import { toastFailure } from '@/stores/core/toastFailure';
import { makeTopic } from '@/stores/core/topic';
import type { Address, AddressBody, AddressBookEntry } from '@/types/address';
import type { ApiFailure } from '@/types/api';

/** A stored address may be sent back changed, but never with the fields the back end keeps. */
function bodyOf(address: AddressBody & Partial<Address>): AddressBody {
  const { _id, __v, status, created_at, updated_at, is_deleted, ...body } = address;
  return body;
}

export class AddressBook {
  getAllAddressDetailsLoading = false;
  getAllAddressDetailsResponse: AddressBookEntry[] | null = null;
  getAllAddressDetailsError: ApiFailure | null = null;
  AddNewAddressLoading = false;
  AddNewAddressResponse: Address | null = null;
  AddNewAddressError: ApiFailure | null = null;
  updateAddressLoading = false;
  updateAddressResponse: Address | null = null;
  updateAddressError: ApiFailure | null = null;
  deleteAddressLoading = false;
  deleteAddressError: ApiFailure | null = null;
  setDefaultAddressLoading = false;
  setDefaultAddressError: ApiFailure | null = null;

  /** @param refreshAccount The account record carries the default address, so it follows the book. */
  constructor(private readonly refreshAccount: () => void) {
    makeTopic(this);
  }

  get list() {
    return this.getAllAddressDetailsResponse?.[0]?.address ?? [];
  }

  getAllAddressData() {
    return request(this, 'getAllAddressDetails', publicApiService.getAllAddress, {
      onSuccess: () => this.refreshAccount(),
    });
  }

  /** Like `updateAddressData`, it ends when the book has been reloaded. */
  AddNewAddressData({ params }: { params: AddressBody }) {
    const create = () => publicApiService.AddNewAddress({ params: bodyOf(params) });
    return submit(this, 'AddNewAddress', followedBy(this, create, this.getAllAddressData), {
      onFailure: toastFailure,
    });
  }

  updateAddressData({ id, params }: { id: string; params: AddressBody }) {
    const update = () => publicApiService.updateAddress({ id, params: bodyOf(params) });
    return submit(this, 'updateAddress', followedBy(this, update, this.getAllAddressData), {
      onFailure: toastFailure,
    });
  }

  deleteAddressData(address: { id: string }) {
    return submit(this, 'deleteAddress', () => publicApiService.deleteAddress(address));
  }

  setDefaultAddressData(address: { addressId: string }) {
    return submit(this, 'setDefaultAddress', () => publicApiService.setDefaultAddress(address), {
      onFailure: toastFailure,
    });
  }
}
