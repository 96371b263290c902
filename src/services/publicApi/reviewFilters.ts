import { API_BRANDS_KIVO, API_CATEGORIES_CATALOG } from '@/config/endpoints';
import { read } from '@/services/http/read';
import type { Brand } from '@/types/brand';
import type { Category } from '@/types/category';

export const reviewFilters = {
  getBrandLetter: () =>
    read<Record<string, Brand[]>>(`${API_BRANDS_KIVO}/letter`, {
      fields: 'name logo slug',
      limit: 100,
      sort: 'name',
    }),

  getCategoriesChild: () =>
    read<Category>(`${API_CATEGORIES_CATALOG}/children`, {
      filter: { name: 'Shop By Departments' },
      fields: 'name my_tavrine_sql_id',
      limit: 30,
      sort: 'position',
    }),
};
