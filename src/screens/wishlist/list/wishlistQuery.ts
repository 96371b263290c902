import type { ListQuery } from '@/types/api';

/** One of the bar's filters. They never combine: a new one replaces the last. */
export interface WishlistFilter {
  /** The tab that shows as active: "Brands", "Categories" or a category's id. */
  tab: string;
  brands?: string[];
  origins?: string[];
  categories?: string[];
}

export function wishlistQuery(chosen: WishlistFilter | undefined, isVietnam: boolean): ListQuery {
  const lists = {
    'brand.id': chosen?.brands,
    'categories.id': chosen?.categories,
    'brand.country_tag_id': chosen?.origins,
  };
  const conditions = Object.entries(lists).flatMap(([key, ids]) =>
    ids?.length ? [[key, { $in: ids }]] : [],
  );
  return {
    filter: Object.fromEntries(conditions),
    skip: 0,
    limit: 15,
    sort: isVietnam ? '-is_in_stock_tavrine_vn' : '-is_in_stock_tavrine',
  };
}
