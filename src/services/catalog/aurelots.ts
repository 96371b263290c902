import { API_CATALOG_AURELOTS, API_CATALOG_SETTINGS, API_ME_USERS_AURELOTS } from '@/config/endpoints';
import { read, readCount } from '@/services/http/read';
import type { Filter } from '@/types/api';
import type { AurelotCatalogue, TroviaProduct, TroviaSettings } from '@/types/trovia';
import { path } from '@/utils/address';

const productsOf = (id: string) => path`${API_CATALOG_AURELOTS}/${id}/products`;

export const aurelots = {
  getAurelotUser: ({ type, sort }: { type: string; sort?: string }) =>
    read<AurelotCatalogue | null>(API_ME_USERS_AURELOTS, { filter: JSON.stringify({ type }), sort }),

  getAurelotProduct: ({ id, sort, skip }: { id: string; sort?: string; skip?: number }) =>
    read<TroviaProduct[]>(productsOf(id), { sort, limit: 10, skip: skip || 0 }),

  getAurelotProductCount: ({ id }: { id: string }) => readCount(`${productsOf(id)}/count`),

  getAurelotProductDetail: ({ aurelotId, productId }: { aurelotId: string; productId: number }) =>
    read<TroviaProduct | null>(productsOf(aurelotId), {
      filter: JSON.stringify({ id: productId, is_fetch_detail_only: true }),
    }),

  getCatalogSettings: ({ filter }: { filter: Filter }) =>
    read<TroviaSettings | null>(API_CATALOG_SETTINGS, { filter: JSON.stringify(filter) }),
};
