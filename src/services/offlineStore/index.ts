import { API_STORES_LOCATION_POS } from '@/config/endpoints';
import { client } from '@/services/http/client';
import type { ApiResponse } from '@/types/api';
import type { OfflineStore } from '@/types/offlineStore';

// The point-of-sale back end takes `is_active` as a text.
const LISTED = { is_active: 'true', is_display_store_info: true };

export const offlineStoreService = {
  getStoresCount: () =>
    client.get<ApiResponse<number>>(`${API_STORES_LOCATION_POS}/count`, {
      params: { filter: LISTED, limit: 64 },
    }),

  getStores: (limit: number) =>
    client.get<ApiResponse<OfflineStore[]>>(API_STORES_LOCATION_POS, { params: { filter: LISTED, limit } }),
};
