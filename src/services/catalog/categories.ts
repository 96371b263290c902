import { API_CATALOG_TAGS, API_CATEGORIES_CATALOG } from '@/config/endpoints';
import { client } from '@/services/http/client';
import { read } from '@/services/http/read';
import type { ApiResponse, Filter, ListQuery } from '@/types/api';
import type { CatalogTag, Category, ConcernGroup } from '@/types/category';
import { path } from '@/utils/address';
import { PLATFORM_NAME } from '@/utils/platformName';

const DEPARTMENTS = 'Shop By Departments';

const CONCERN_LEVELS: Partial<Record<string, unknown>> = {
  hair_type: 'Skin/Hair Type',
  skin_type: { $in: ['Concern'] },
  skin_type_and_concern: { $in: ['Skin/Hair Type', 'Concern'] },
};

/** Answers the tree's root. */
const readTree = (filter: Filter | string) =>
  read<Category>(`${API_CATEGORIES_CATALOG}/children`, {
    filter,
    fields: 'name,my_tavrine_sql_id,link_rewrite,parents,slug,banner_for_tavrine,logo',
    skip: 0,
    limit: 30,
    sort: 'position',
  });

const getDetailCategory = (slugOrId: string) => read<Category>(path`${API_CATEGORIES_CATALOG}/${slugOrId}`);

const readTags = (query: ListQuery) => read<CatalogTag[]>(API_CATALOG_TAGS, query);

export const categories = {
  getCatalogCategories: () => readTree(JSON.stringify({ name: DEPARTMENTS, depth: 3 })),

  getListCataLog: (name?: string, depth = 3) =>
    readTree({ name: name ?? DEPARTMENTS, depth, is_for_review: Boolean(name) }),

  getDetailCategory,

  getSearchResultCategory: (query: ListQuery) =>
    read<Category[]>(`${API_CATEGORIES_CATALOG}/distinct/products`, query),

  getEGiftCategoryID: () => getDetailCategory('2341-e-gift-card'),

  getConcernList(group: ConcernGroup, isVietnam: boolean) {
    const level_name = CONCERN_LEVELS[group];
    const filter = level_name
      ? JSON.stringify({ level_name, is_filter: true, is_active_for_tavrine: true })
      : {};
    return client.get<ApiResponse<CatalogTag[]>>(API_CATALOG_TAGS, {
      params: { limit: 0, sort: 'created_at', fields: '_id,name,level_name', filter },
      headers: { 'VEL-PLATFORM': isVietnam ? `tavrine-vn-${PLATFORM_NAME}` : PLATFORM_NAME },
    });
  },

  getBeautyProfileTags: readTags,

  getSkinConcern: readTags,
};
