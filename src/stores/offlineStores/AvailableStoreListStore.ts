import { type NearMeQuery, offlineStoreService } from '@/services/offlineStore';
import type { ApiFailure, ListQuery } from '@/types/api';
import type { Coordinates, NearMeGroup, OfflineStore } from '@/types/offlineStore';
import { request } from '../core/request';
import { makeTopic } from '../core/topic';
import { Availability } from './Availability';
import { noteNearestAnswer } from './noStoreNotice';

/** The physical stores around the user, and the one that the store page shows. Sign-out leaves it as it is. */
export class AvailableStoreListStore {
  /** That of the product page in front. */
  availability = new Availability();

  currentStore: OfflineStore | null = null;

  getStoreLocationPositionLoading = false;
  /** Nearest first; null when there is none. */
  getStoreLocationPositionResponse: OfflineStore[] | null = null;
  getStoreLocationPositionError: ApiFailure | null = null;

  loadingStoreNearMe = false;
  storesNearMeData: NearMeGroup[] | null = null;
  storesNearMeError: ApiFailure | null = null;
  loadingStore = false;

  isLocationPopupVisible = false;
  /** The last position for which the nearest-store pop-up asked. */
  previousCoords: Coordinates | null = null;

  constructor() {
    makeTopic(this);
  }

  async getStoreLocationPositionData(position: Coordinates) {
    this.getStoreLocationPositionResponse = null;
    const outcome = await request(
      this,
      'getStoreLocationPosition',
      () => offlineStoreService.getStoreLocationPosition(position),
      {
        select: (stores) => (stores?.length ? stores : null),
        onSuccess: (stores) => this.setCurrentStore(stores?.[0] ?? null),
      },
    );
    if (outcome.status === 'fulfilled') await noteNearestAnswer(outcome.data !== null);
    return outcome;
  }

  getStoresNearMe(query: NearMeQuery, makeFirstCurrent = false) {
    return request(
      this,
      { loading: 'loadingStoreNearMe', response: 'storesNearMeData', error: 'storesNearMeError' },
      () => offlineStoreService.getStoresNearMe(query),
      {
        onSuccess: (groups) => {
          if (makeFirstCurrent && groups?.[0]) this.setCurrentStore(groups[0].stores?.[0] ?? null);
        },
      },
    );
  }

  /** Finds the store that a scanned code names and makes it current. */
  getStoreDetails(query: ListQuery, onResult: (status: 'success' | 'error', type: string) => void) {
    const onFailure = () => onResult('error', 'unknown');
    return request(this, { loading: 'loadingStore' }, () => offlineStoreService.getStoreDetails(query), {
      select: (stores) => stores?.[0],
      onSuccess: (store) => {
        if (!store) return onFailure();
        this.setCurrentStore(store);
        onResult('success', store.type || 'unknown');
      },
      onFailure,
    });
  }

  setCurrentStore(store: OfflineStore | null) {
    this.currentStore = store;
  }

  setLocationPopupVisibility(visible: boolean) {
    this.isLocationPopupVisible = visible;
  }

  setPreviousCoords(position: Coordinates) {
    this.previousCoords = position;
  }
}
