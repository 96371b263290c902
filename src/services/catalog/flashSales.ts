import { API_CATALOG_PRODUCT_PRICE_RULES } from '@/config/endpoints';
import type { ListQuery } from '@/types/api';
import type { FlashSale } from '@/types/flashSale';
import { read } from './read';

const SESSIONS = `${API_CATALOG_PRODUCT_PRICE_RULES}/new`;

export const flashSales = {
  getFlashSaleDetailS: (query: ListQuery & { timestamp?: string }) => read<FlashSale[]>(SESSIONS, query),
};
