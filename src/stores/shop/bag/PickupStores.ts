import { cartService } from '@/services/cart';
import { request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { RootStore } from '@/stores/RootStore';
import type { ApiFailure } from '@/types/api';
import type { Coordinates, PickupStore } from '@/types/offlineStore';
import { getDistanceFromLatLonInKm } from '@/utils/distance';

const distanceTo = (store: PickupStore, { latitude, longitude = 0 }: Partial<Coordinates>) =>
  latitude && store.latitude !== undefined && store.longitude !== undefined
    ? getDistanceFromLatLonInKm(latitude, longitude, store.latitude, store.longitude)
    : 0;

function stockedFirst(stores: PickupStore[]) {
  const stocked = stores.filter((store) => store.is_out_of_stock === false);
  return stocked.length > 0 ? [...stocked, ...stores.filter((store) => store.is_out_of_stock)] : stores;
}

/** The stores where the cart can be collected. */
export class PickupStores {
  getCartStoresLoading = false;
  getCartStoresResponse: PickupStore[] | null = null;
  getCartStoresError: ApiFailure | null = null;

  constructor(private readonly root: RootStore) {
    makeTopic(this);
  }

  /** `hasItemInSameStore`: more than one store lacks some of the cart's lines. */
  get getMappedConditonStoreList() {
    const lacking = this.getCartStoresResponse?.filter((store) => store.products?.length);
    return lacking ? { hasItemInSameStore: lacking.length > 1 } : null;
  }

  /** Some store holds part of the cart; assumed until the stores are known. */
  get isItemExistInStore() {
    return this.getCartStoresResponse?.some((store) => !store.is_no_products_exists) ?? true;
  }

  getCartStoresData(position: Partial<Coordinates> = {}) {
    return request(this, 'getCartStores', () => cartService.getCartStores(position), {
      about: this.root.shopStore.bag.selectedLines,
      select: (stores) =>
        stockedFirst(
          (stores ?? []).map((store) => ({ ...store, calculatedDistance: distanceTo(store, position) })),
        ),
    });
  }
}
