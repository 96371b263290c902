import { offlineStoreService } from '@/services/offlineStore';
import { request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure } from '@/types/api';
import type { OfflineStore } from '@/types/offlineStore';

/** Every physical store, for the store list. */
export class StoreDirectory {
  getStoresDataLoading = false;
  getStoresDataResponse: OfflineStore[] | null = null;
  getStoresDataError: ApiFailure | null = null;

  constructor() {
    makeTopic(this);
  }

  getStoresData() {
    return request(this, 'getStoresData', async () => {
      const count = await offlineStoreService.getStoresCount();
      return offlineStoreService.getStores(count.data.data);
    });
  }
}
