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
  private held: { productId: number | string; combinationId?: string } | null = null;

  constructor() {
    makeTopic(this);
  }

  resetStoreStatus() {
    resetTopic(this);
  }

  /** Whether the held answer is about this variant. */
  holds(productId: number | string, combinationId?: string) {
    return this.held?.productId === productId && this.held.combinationId === combinationId;
  }

  isInNoStore(productId: number | string) {
    return this.noStoreExist && this.held?.productId === productId;
  }

  getAvailableStore(
    productId: number | string,
    combinationId?: string,
    latitude?: number,
    longitude?: number,
  ) {
    this.noStoreExist = false;
    return request(
      this,
      'getAvailableStore',
      () => catalogService.getAvailableStore(productId, combinationId, latitude, longitude),
      {
        onSuccess: (stores) => {
          this.held = { productId, combinationId };
          this.noStoreExist = stores?.length === 0;
        },
        onFailure: () => {
          if (!this.holds(productId, combinationId)) this.getAvailableStoreResponse = null;
        },
      },
    );
  }
}
