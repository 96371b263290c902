import {
  API_SEARCH_ENTITY,
  API_SEARCH_ENTITY_COUNT,
  API_SEARCH_PRODUCT,
  API_SEARCH_PRODUCT_V3,
} from '@/config/endpoints';
import { read, readCount, readProducts } from '@/services/http/read';
import type { Filter, ListQuery } from '@/types/api';
import type { Promotion, PromotionGroups } from '@/types/banner';
import type {
  KeywordSuggestions,
  LocalSearchAnswers,
  LocalSearchQuery,
  TrendingSuggestions,
} from '@/types/search';
import { path } from '@/utils/address';

const SUGGESTIONS = `${API_SEARCH_PRODUCT_V3}/suggestions`;

const findProducts = (query: ListQuery) => readProducts(API_SEARCH_PRODUCT, query);

const countProducts = (query: ListQuery) => readCount(`${API_SEARCH_PRODUCT}/count`, query);

function countInCategory(categoryId?: string, extra?: Filter | null) {
  const filter = { 'categories.id': categoryId };
  return countProducts({ filter: extra ? JSON.stringify({ ...filter, ...extra }) : filter });
}

function findInCategory(
  categoryId?: string,
  mode?: string,
  skip?: number,
  extra?: Filter | null,
  order?: string,
) {
  const filter = { 'categories.id': categoryId };
  const page = { sort: order || '-review_stats.total_reviews', skip, limit: 12 };
  if (mode === 'search') return findProducts({ filter, ...page });
  if (mode !== 'filter') return findProducts({ filter });
  return findProducts(categoryId ? { ...page, filter: JSON.stringify({ ...filter, ...extra }) } : page);
}

type Narrowing = [skip?: number, extra?: Filter | null, sort?: string];

/** The products of a category page on the review side, or their number. */
function getListSearch(
  categoryId: string | undefined,
  mode: 'count',
  ...rest: Narrowing
): ReturnType<typeof readCount>;
function getListSearch(
  categoryId: string | undefined,
  mode?: 'search' | 'filter',
  ...rest: Narrowing
): ReturnType<typeof readProducts>;
function getListSearch(categoryId?: string, mode?: string, ...[skip, extra, sort]: Narrowing) {
  return mode === 'count'
    ? countInCategory(categoryId, extra)
    : findInCategory(categoryId, mode, skip, extra, sort);
}

export const search = {
  getProducts: findProducts,
  getProductsCount: countProducts,
  getEGiftProducts: findProducts,
  getEGiftProductsCount: countProducts,
  getDefaultBestSellerProducts: findProducts,
  getListSearch,

  getSearchCatalogList: ({ filter, sort = '', skip = 0, limit = 5 }: ListQuery) =>
    findProducts({ filter: JSON.stringify(filter), sort, skip, limit }),

  getSearchProduct: (query: ListQuery) => readProducts(API_SEARCH_PRODUCT_V3, query),

  getSearchProductCount: (query: ListQuery) => readCount(`${API_SEARCH_PRODUCT_V3}/count`, query),

  /** The products that a user may review. */
  searchProduct: (keyword: string) =>
    readProducts(API_SEARCH_PRODUCT_V3, {
      limit: 10,
      skip: 0,
      filter: JSON.stringify({
        $and: [{ $or: [{ deleted_at: null }, { deleted_at: { $exists: false } }] }],
        keyword,
        is_active_in_review: true,
        is_purchased_product: true,
        name: { $ne: null },
        brand: { $ne: null },
      }),
    }),

  getTrendingSearchSuggestion: (query: ListQuery) => read<TrendingSuggestions>(SUGGESTIONS, query),

  getExactBrandSearchData: (query: ListQuery) => read<KeywordSuggestions>(SUGGESTIONS, query),

  /** The featured promotions come as a list, the partners' by location. */
  getSearchPromotion: (keyword: string, query: LocalSearchQuery) =>
    read<Promotion[] | PromotionGroups>(path`${API_SEARCH_ENTITY}/promotion/keyword/${keyword}`, query),

  getLocalSearchResult: <Entity extends keyof LocalSearchAnswers>(
    entity: Entity,
    keyword: string,
    query?: LocalSearchQuery,
  ) =>
    read<LocalSearchAnswers[Entity] | null>(path`${API_SEARCH_ENTITY}/${entity}/keyword/${keyword}`, query),

  getLocalSearchResultCount: (entity: keyof LocalSearchAnswers, keyword: string, query?: LocalSearchQuery) =>
    read<number>(path`${API_SEARCH_ENTITY_COUNT}/${entity}/keyword/${keyword}`, query),
};
