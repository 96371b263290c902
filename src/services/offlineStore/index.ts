import { API_STORES_LOCATION_POS } from '@/config/endpoints';
import { read, readCount } from '@/services/http/read';
import type { ListQuery } from '@/types/api';
import type { Coordinates, NearMeGroup, OfflineStore } from '@/types/offlineStore';

// The point-of-sale back end takes `is_active` as a text.
const LISTED = { is_active: 'true', is_display_store_info: true };

/** The position goes in a filter or as two plain values; without one, every store is listed. */
export type NearMeQuery = Partial<Coordinates> & { filter?: Coordinates };

export const offlineStoreService = {
  getStoreLocationPosition: ({ latitude, longitude }: Coordinates) =>
    read<OfflineStore[]>(`${API_STORES_LOCATION_POS}/me/nearest`, {
      filter: JSON.stringify({ latitude, longitude }),
    }),

  getStoresNearMe: (params: NearMeQuery) => read<NearMeGroup[]>(`${API_STORES_LOCATION_POS}/me`, params),

  getStoreDetails: (params: ListQuery) => read<OfflineStore[]>(API_STORES_LOCATION_POS, params),

  getStoresCount: () => readCount(`${API_STORES_LOCATION_POS}/count`, { filter: LISTED, limit: 64 }),

  getStores: (limit: number) => read<OfflineStore[]>(API_STORES_LOCATION_POS, { filter: LISTED, limit }),
};
