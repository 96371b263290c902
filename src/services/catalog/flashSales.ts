import { API_CATALOG_PRODUCT_PRICE_RULES } from '@/config/endpoints';
import { read, readCount } from '@/services/http/read';
import type { Filter, ListQuery } from '@/types/api';
import type { FlashSale } from '@/types/flashSale';

const SESSIONS = `${API_CATALOG_PRODUCT_PRICE_RULES}/new`;

interface SessionQuery {
  /** A suffix of the path, written by the app and never taken from outside. It turns paging off. */
  urlName?: string;
  filter: Filter;
  timeStamp?: string;
  limit?: number;
  skip?: number;
}

export const flashSales = {
  getFlashSale: ({ urlName = '', filter, timeStamp, limit = 5, skip = 0 }: SessionQuery) =>
    read<FlashSale[]>(SESSIONS + urlName, {
      filter: JSON.stringify(filter),
      ...(!urlName && { skip, limit, timeStamp }),
    }),

  getFlashSaleDetailS: (query: ListQuery & { timestamp?: string }) => read<FlashSale[]>(SESSIONS, query),

  getFlashSaleCount: ({ id }: { id: string }) =>
    readCount(`${SESSIONS}/count`, { filter: JSON.stringify({ id }) }),
};
