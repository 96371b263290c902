import {
  API_BRANDS_CATALOG,
  API_PRODUCT_CATALOG_V3,
  API_PROMOTIONS,
  PORT_CATALOG_V3,
} from '@/config/endpoints';
import { read, readProducts } from '@/services/http/read';
import type { Filter, ListQuery } from '@/types/api';
import type { Brand } from '@/types/brand';
import type { BrandExtra, BrandPromotion } from '@/types/brandPage';
import { path } from '@/utils/address';

export interface BrandRailQuery extends ListQuery {
  filter: Filter & { 'brand.slug': string };
  brand_id?: string;
}

const FILTER_FIELD = '_id+name+slug+logo+featured_text';

/** The brands that have products meeting the query's filter. */
const brandsOfProducts = (query: ListQuery & { field?: string }) =>
  read<Brand[]>(`${API_BRANDS_CATALOG}/distinct/products`, query);

const getBrandDetailsData = (slugOrId: string, query?: ListQuery) =>
  read<Brand>(path`${API_BRANDS_CATALOG}/${slugOrId}`, query);

/** Vietnam has no curated sections; its rails are the plain product list in some order. */
const brandRail =
  (section: string, sortInVietnam: string, filterInVietnam?: Filter) =>
  ({ brand_id, ...query }: BrandRailQuery, isVietnam: boolean) => {
    const brand = brand_id || query.filter['brand.slug'];
    return isVietnam
      ? readProducts(API_PRODUCT_CATALOG_V3, {
          ...query,
          sort: sortInVietnam,
          filter: { ...query.filter, ...filterInVietnam },
        })
      : readProducts(
          path`${PORT_CATALOG_V3}/brand-curated-sections/brand/${brand}/section/${section}`,
          query,
        );
  };

export const brands = {
  /** By initial. */
  getBrandCatalog: () =>
    read<Record<string, Brand[]>>(`${API_BRANDS_CATALOG}/letters`, {
      filter: '{}',
      fields: 'name,logo,slug',
      limit: 100,
      sort: 'name',
    }),

  getBrandDetailCatalog: ({ slug }: { slug: string }) =>
    getBrandDetailsData(slug, {
      fields: '_id,name,description,logo,slug,my_tavrine_sql_id,my_kivo_sql_id',
      limit: 1,
      skip: 0,
    }),

  getFeaturedBrandList: () =>
    read<Brand[]>(API_BRANDS_CATALOG, {
      filter: JSON.stringify({ is_featured: 'true' }),
      fields: '_id,name,slug,logo,featured_text',
      skip: 0,
      limit: 15,
      sort: '-featured_created_at',
    }),

  getBrandOrigin: (countryTagId: string) =>
    brandsOfProducts({
      filter: JSON.stringify({ 'brand.country_tag_id': countryTagId }),
      skip: 0,
      limit: 10,
    }),

  getCategoriesFilter: (slug: string) =>
    brandsOfProducts({ filter: { 'categories.slug': slug }, field: FILTER_FIELD }),

  getEGiftScreenFilter: (id: string) =>
    brandsOfProducts({ filter: { 'categories.id': id }, field: FILTER_FIELD }),

  getSearchResultBrandAndCountry: brandsOfProducts,

  getBrandDetailsData,

  getBrandPageBanner: (query: ListQuery) => read<BrandExtra[]>(`${PORT_CATALOG_V3}/brand-extra`, query),

  getBrandPromotions: (query: ListQuery) => read<BrandPromotion[]>(API_PROMOTIONS, query),

  getNewArrivalProducts: brandRail('new_arrival', '-created_at'),

  getBestSellerProducts: brandRail('best_seller', '-total_orders', { is_active_in_tavrine_vn: true }),
};
