import {
  API_PEOPLE_ALSO_BUY,
  API_PRODUCT_AVAILABILITY_ALERT,
  API_PRODUCT_CATALOG,
  API_PRODUCT_CATALOG_V3,
  API_PRODUCT_VIEWS_CATALOG,
} from '@/config/endpoints';
import { repeatablePost } from '@/services/http/make';
import { read, readProducts } from '@/services/http/read';
import type { Filter, ListQuery } from '@/types/api';
import type { OfflineStore } from '@/types/offlineStore';
import type { Product, StockAlert } from '@/types/product';
import { path } from '@/utils/address';

const PRODUCT_FIELDS =
  'brand,categories,combinations,default_category,default_combination,discount_percentage,discount_range,id,' +
  'images,is_active_in_tavrine,is_buy_one_get_one_free,is_exclusive,is_in_stock,is_limited,is_new,is_online,' +
  'is_out_of_stock_tavrine,is_sale,max_limit_per_order,max_price,max_price_after_discount,min_price,' +
  'min_price_after_discount,my_tavrine_sql_id,name,pack_detail,price_after_discount_range,price_range,' +
  'review_stats,slug,url_tavrine,_id,classification,frame_rules';

const UNLISTED = ['gwp_non_sellable', 'bundle_non_sellable', 'mask_packages'];

const findProducts = (query: ListQuery) => readProducts(API_PRODUCT_CATALOG_V3, query);

export const products = {
  getProductsV3: ({ limit, filter }: { limit?: number; filter?: Filter } = {}) =>
    findProducts({
      skip: 0,
      limit: limit || 10,
      sort: 'position',
      fields: PRODUCT_FIELDS,
      ...(filter && { filter: JSON.stringify(filter) }),
    }),

  /** `slug` may be a product's id too. */
  getDetailProductsV3: ({ slug }: { slug: string | number }) =>
    read<Product>(path`${API_PRODUCT_CATALOG_V3}/${slug}`),

  getProductDetails: findProducts,

  getProductScannedResult: findProducts,

  getTrendingCatalogProduct: () =>
    findProducts({
      filter: JSON.stringify({ is_active_in_tavrine: true, is_in_stock: true, is_trending: true }),
      sort: '-thirty_days_total_orders+_id',
      limit: 5,
      skip: 0,
    }),

  getProductCatalogBundle: ({ productId }: { productId: number }) =>
    readProducts(path`${API_PRODUCT_CATALOG_V3}/${productId}/bundles`, { skip: 0, limit: 10 }),

  getProductPeopleAlsoBuy: ({ productId }: { productId: number }) =>
    readProducts(path`${API_PEOPLE_ALSO_BUY}/${productId}`),

  getRecentlyViewedProduct: () =>
    readProducts(API_PRODUCT_VIEWS_CATALOG, { skip: 0, limit: 15, classification: { $nin: UNLISTED } }),

  getRecentlyViewed: (query: ListQuery) => readProducts(API_PRODUCT_VIEWS_CATALOG, query),

  notifyProductStock: (alert: StockAlert) => repeatablePost(API_PRODUCT_AVAILABILITY_ALERT, alert),

  getAvailableStore: (
    productId: number | string,
    combination_id?: string,
    latitude?: number,
    longitude?: number,
  ) =>
    read<OfflineStore[]>(path`${API_PRODUCT_CATALOG}/${productId}/stores`, {
      filter: { combination_id, latitude, longitude },
    }),
};
