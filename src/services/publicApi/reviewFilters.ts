import { API_BRANDS_KIVO, API_CATEGORIES_CATALOG } from '@/config/endpoints';
import { client } from '@/services/http/client';
import type { ApiResponse } from '@/types/api';
import type { Brand } from '@/types/brand';
import type { Category } from '@/types/category';

export const reviewFilters = {
  getBrandLetter: () =>
    client.get<ApiResponse<Record<string, Brand[]>>>(`${API_BRANDS_KIVO}/letter`, {
      params: { fields: 'name logo slug', limit: 100, sort: 'name' },
    }),

  getCategoriesChild: () =>
    client.get<ApiResponse<Category>>(`${API_CATEGORIES_CATALOG}/children`, {
      params: {
        filter: { name: 'Shop By Departments' },
        fields: 'name my_tavrine_sql_id',
        limit: 30,
        sort: 'position',
      },
    }),
};
