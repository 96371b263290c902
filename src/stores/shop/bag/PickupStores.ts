import { cartService } from '@/services/cart';
import { request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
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
  /** `hasItemInSameStore`: more than one store lacks some of the cart's lines. */
  getMappedConditonStoreList: { hasItemInSameStore: boolean } | null = null;
  /** Some store holds part of the cart; assumed until the stores are known. */
  isItemExistInStore = true;

  constructor() {
    makeTopic(this);
  }

  getCartStoresData(position: Partial<Coordinates> = {}) {
    const fields = { loading: 'getCartStoresLoading', error: 'getCartStoresError' } as const;
    return request(this, fields, () => cartService.getCartStores(position), {
      select: (stores) =>
        (stores ?? []).map((store) => ({ ...store, calculatedDistance: distanceTo(store, position) })),
      onSuccess: (stores) => {
        const lacking = stores.filter((store) => store.products?.length);
        this.getCartStoresResponse = stockedFirst(stores);
        this.getMappedConditonStoreList = { hasItemInSameStore: lacking.length > 1 };
        this.isItemExistInStore = stores.some((store) => !store.is_no_products_exists);
      },
    });
  }
}
