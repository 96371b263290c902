import { API_CATALOG_AURELOTS } from '@/config/endpoints';
import { client } from '@/services/http/client';
import type { ApiResponse } from '@/types/api';
import type { TroviaProduct } from '@/types/trovia';
import { path } from '@/utils/address';

export const aurelots = {
  getAurelotProductDetail: ({ aurelotId, productId }: { aurelotId: string; productId: number }) =>
    client.get<ApiResponse<TroviaProduct | null>>(path`${API_CATALOG_AURELOTS}/${aurelotId}/products`, {
      params: { filter: JSON.stringify({ id: productId, is_fetch_detail_only: true }) },
    }),
};
