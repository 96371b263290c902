import { catalogService } from '@/services/catalog';
import type { ApiFailure } from '@/types/api';
import type { OfflineStore } from '@/types/offlineStore';
import { request } from '../core/request';
import { makeTopic, resetTopic } from '../core/topic';

/** The stores near the user that hold one variant. */
export class Availability {
  getAvailableStoreLoading = false;
  getAvailableStoreResponse: OfflineStore[] | null = null;
  getAvailableStoreError: ApiFailure | null = null;
  noStoreExist = false;
  /** Asks once more for what was asked last. */
  reload: (() => void) | undefined = undefined;

  constructor() {
    makeTopic(this);
  }

  resetStoreStatus() {
    resetTopic(this);
  }

  getAvailableStore(
    productId: number | string,
    combinationId?: string,
    latitude?: number,
    longitude?: number,
  ) {
    this.noStoreExist = false;
    this.reload = () => void this.getAvailableStore(productId, combinationId, latitude, longitude);
    return request(
      this,
      'getAvailableStore',
      () => catalogService.getAvailableStore(productId, combinationId, latitude, longitude),
      {
        about: { productId, combinationId },
        onSuccess: (stores) => {
          this.noStoreExist = stores?.length === 0;
        },
      },
    );
  }
}
