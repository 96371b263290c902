import { API_CATALOG_RULES_CATALOG, PORT_CATALOG_V3 } from '@/config/endpoints';
import { read } from '@/services/http/read';
import type { ListQuery } from '@/types/api';
import type { CatalogSection, NavigationMenu } from '@/types/home';

export const sectionsFilter = (title?: string) =>
  JSON.stringify({
    is_active_in_tavrine: true,
    type: { $nin: ['whats_new_product', 'whats_new_brand'] },
    title: title || undefined,
  });

export const findSections = (query: ListQuery) =>
  read<CatalogSection[]>(`${API_CATALOG_RULES_CATALOG}/detail`, query);

export const shelves = {
  /** `skip` pages the products within each section. */
  getCatalogSectionDetail: ({ skip, title }: { skip?: number; title?: string } = {}) =>
    findSections({ skip: skip || 0, limit: 5, filter: sectionsFilter(title), sort: '-created_at' }),

  getStoreProductData: findSections,

  getNavigationMenus: (query: ListQuery) =>
    read<NavigationMenu[] | null>(`${PORT_CATALOG_V3}/navigation-menus`, query),
};
