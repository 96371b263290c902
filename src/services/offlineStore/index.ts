import { API_STORES_LOCATION_POS } from '@/config/endpoints';
import { client } from '@/services/http/client';
import type { ApiResponse, ListQuery } from '@/types/api';
import type { Coordinates, NearMeGroup, OfflineStore } from '@/types/offlineStore';

// The point-of-sale back end takes `is_active` as a text.
const LISTED = { is_active: 'true', is_display_store_info: true };

/** The position goes in a filter or as two plain values; without one, every store is listed. */
export type NearMeQuery = Partial<Coordinates> & { filter?: Coordinates };

export const offlineStoreService = {
  getStoreLocationPosition: ({ latitude, longitude }: Coordinates) =>
    client.get<ApiResponse<OfflineStore[]>>(`${API_STORES_LOCATION_POS}/me/nearest`, {
      params: { filter: JSON.stringify({ latitude, longitude }) },
    }),

  getStoresNearMe: (params: NearMeQuery) =>
    client.get<ApiResponse<NearMeGroup[]>>(`${API_STORES_LOCATION_POS}/me`, { params }),

  getStoreDetails: (params: ListQuery) =>
    client.get<ApiResponse<OfflineStore[]>>(API_STORES_LOCATION_POS, { params }),

  getStoresCount: () =>
    client.get<ApiResponse<number>>(`${API_STORES_LOCATION_POS}/count`, {
      params: { filter: LISTED, limit: 64 },
    }),

  getStores: (limit: number) =>
    client.get<ApiResponse<OfflineStore[]>>(API_STORES_LOCATION_POS, { params: { filter: LISTED, limit } }),
};
