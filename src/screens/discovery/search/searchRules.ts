import type { Filter } from '@/types/api';
import type { GlobalSearchQuery, GlobalSearchResult, SearchType } from '@/types/search';

export const PAUSE_MS = 500;

export const PRODUCTS_TAB = 1;
export const CONTENTS_TAB = 2;
export const USERS_TAB = 3;

export const PRODUCT_SIDE = ['tag', 'banner', 'category', 'brand', 'add-review'] as const;
export const CONTENTS = ['article', 'video'] as const;
export const USERS = ['user'] as const;

export const liveQuery = (
  keyword: string,
  types: readonly SearchType[],
  more?: Filter,
): GlobalSearchQuery => ({
  filter: { types, keyword, is_global_search: true, ...more },
  limit: 5,
  skip: 0,
});

/** Products without a brand are no close match. */
export function matchOf(result: GlobalSearchResult | null) {
  if (result?.exact_brand || result?.exact_product) return 'exact';
  return result?.['add-review']?.length && result.brand?.length ? 'close' : 'none';
}

/** Undefined when the answer does not say. */
export function isContentExact(result: GlobalSearchResult | null) {
  const flag = result?.exact_article || result?.exact_video;
  return flag === undefined ? undefined : Boolean(flag);
}

export const hasContents = (result: GlobalSearchResult | null) =>
  Boolean(result?.article?.length || result?.video?.length);

export const brandsFoundTitle = ({ brand = [], exact_brand }: GlobalSearchResult) =>
  `${brand.length}${exact_brand ? ' ' : ' similiar '}brands found`;
