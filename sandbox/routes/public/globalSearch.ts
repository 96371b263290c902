/*
 * Searches several kinds of content with one keyword and merges the results into one answer. The
 * filter names the types, search runs the matching entry of SEARCHERS for each, and the Found it
 * returns becomes keys such as brand, brand_count and exact_brand. The count route runs the same
 * search and keeps just the counts.
 */
import type { SearchType } from '@/types/search';
import { BRANDS } from '../../data/catalog/brands';
import { CATEGORIES, ROOT_CATEGORY } from '../../data/catalog/categories';
import { exactMatches, named } from '../../data/catalog/keywords';
import { brandsOf } from '../../data/catalog/lookup';
import { presentProducts } from '../../data/catalog/presentation';
import { findProducts, sortProducts } from '../../data/catalog/search';
import { TAGS } from '../../data/catalog/tags';
import { findStories, findUsers } from '../../data/community/search';
import { homeBanners } from '../../data/shopfront/homeBanners';
import type { Call, Routes } from '../../kit/call';
import { paged } from '../../kit/list';

interface Found {
  /** The page that the call asks for. */
  rows: unknown[];
  /**
   * Counts the matches before paging, not the rows on the page.
   */
  count: number;
  /** The exact matches under their key, if there are any. */
  exact?: Record<string, unknown[]>;
}

/**
 * Without a separate exact list, the rows themselves serve as one, cut to five: 12 articles give a
 * count of 12 and 5 under exact_article. An empty list passed in stays empty and adds no key.
 */
const pageOf = (rows: unknown[], call: Call, exactKey?: string, exact = rows): Found => ({
  rows: paged(rows, call),
  count: rows.length,
  exact: exactKey && exact.length > 0 ? { [exactKey]: exact.slice(0, 5) } : undefined,
});

const nameOf = ({ name }: { name: string }) => name;

const SEARCHERS: Partial<Record<SearchType, (keyword: string, call: Call) => Found>> = {
  'add-review': (keyword, call) => {
    const products = sortProducts(findProducts(call), call.query.sort);
    const found = pageOf(products, call, 'exact_product', exactMatches(products, keyword));
    // Replaces the raw rows, so that products are presented after paging and just for the page
    // asked for.
    return { ...found, rows: presentProducts(paged(products, call), call) };
  },
  brand: (keyword, call) => {
    const exact = named(BRANDS, keyword, nameOf);
    // Brands whose name matches win; failing that, the brands of the products found are listed,
    // without an exact_brand key.
    return pageOf(exact.length > 0 ? exact : brandsOf(findProducts(call)), call, 'exact_brand', exact);
  },
  category: (keyword, call) =>
    pageOf(
      named(CATEGORIES, keyword, nameOf).filter((category) => category !== ROOT_CATEGORY),
      call,
    ),
  article: (keyword, call) => pageOf(findStories('article', keyword, call), call, 'exact_article'),
  video: (keyword, call) => pageOf(findStories('video', keyword, call), call, 'exact_video'),
  user: (keyword, call) => pageOf(findUsers(keyword, call), call, 'exact_user'),
  banner: (keyword, call) =>
    pageOf(
      named(
        homeBanners(call.market).filter(({ location }) => location === 'home'),
        keyword,
        ({ title = '' }) => title,
      ),
      call,
    ),
  tag: (keyword, call) => pageOf(named(TAGS, keyword, nameOf), call),
};

function search(call: Call) {
  const { keyword = '', types = [] } = call.filter;
  // A Map holds just the table's own keys, so a type such as 'toString' finds no searcher and gets
  // an empty page with count 0.
  const searchers = new Map(Object.entries(SEARCHERS));
  // Wrapping and flattening accepts a single type as well as an array.
  return [types]
    .flat()
    .map(String)
    .map((type) => ({
      type,
      ...(searchers.get(type)?.(String(keyword), call) ?? pageOf([], call)),
    }));
}

export const routes: Routes = {
  'GET /global-search': (call) =>
    Object.assign(
      {},
      ...search(call).map(({ type, rows, count, exact }) => ({
        [type]: rows,
        [`${type}_count`]: count,
        ...exact,
      })),
    ),

  'GET /global-search/count': (call) => search(call).map(({ type, count }) => ({ [type]: count })),
};
