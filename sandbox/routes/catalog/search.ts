/*
 * Answers product searches, their counts, suggestions and searches limited to one kind of page.
 * Each list and its count share one function, `findProducts` or `searchInPage`, so the count
 * covers all matches before paging. `PAGES` turns the page kind in the path into filter terms.
 */
import type { Filter } from '@/types/api';
import { BRANDS } from '../../data/catalog/brands';
import { exactMatches, named } from '../../data/catalog/keywords';
import { brandsOf } from '../../data/catalog/lookup';
import { findProducts, productPage, topProducts } from '../../data/catalog/search';
import { found } from '../../kit/answers';
import type { Call, Routes } from '../../kit/call';

const SUGGESTED = 5;

// What each kind of page holds; `search` is the page's slug.
const PAGES: Partial<Record<string, (search?: string) => Filter>> = {
  brand: (slug) => ({ 'brand.slug': slug }),
  category: (slug) => ({ 'categories.slug': slug }),
  'new-arrival': () => ({ is_new: true }),
  'best-seller': () => ({ total_orders: { $gte: 10_000 } }),
};

function searchInPage(call: Call) {
  // An unknown page kind is refused. `search` is handed to each kind, but only brand and category
  // read it.
  const page = found(PAGES[call.param('page')], 'Page')(call.query.search);
  // The page's terms are spread after the caller's filter and win over equal keys, so a caller
  // cannot search outside the page.
  return exactMatches(
    findProducts(call, { ...call.filter, ...page, is_active_in_tavrine: true }),
    call.param('keyword'),
  );
}

function suggestions(call: Call) {
  // `types` may be a single value or a list; wrapping and flattening it further down makes both a
  // list.
  const { keyword, types = [] } = call.filter;
  // The keyword is removed because the groups choose by their own terms, which also override the
  // caller's. The brands are taken from the at most five products found, so they never go beyond
  // them.
  const suggest = (filter: Filter, sort: string) => {
    const products = topProducts(call, { ...call.filter, keyword: undefined, ...filter }, sort, SUGGESTED);
    return { products, brands: brandsOf(products) };
  };
  // The review search asks for the trending products along with its keyword.
  if (typeof keyword !== 'string' || [types].flat().includes('trending')) {
    return {
      trending: suggest({ is_trending: true }, '-thirty_days_total_orders'),
      new_exclusive: suggest({ is_exclusive: true }, '-created_at'),
    };
  }

  // The keyword is compared with brand names here, not with product names. Both groups then draw
  // on the products of the matching brands and differ only in their order.
  const ofBrand = { 'brand.id': { $in: named(BRANDS, keyword, ({ name }) => name).map(({ _id }) => _id) } };
  return { best_seller: suggest(ofBrand, '-total_orders'), new_arrival: suggest(ofBrand, '-created_at') };
}

const search = (call: Call) => productPage(findProducts(call), call);

const count = (call: Call) => findProducts(call).length;

export const routes: Routes = {
  'GET /search': search,
  'GET /search/count': count,
  'GET /v3/search': search,
  'GET /v3/search/count': count,
  'GET /v3/search/suggestions': suggestions,
  'GET /v3/search-entity/:page/keyword/{:keyword}': (call) => productPage(searchInPage(call), call),
  'GET /v3/count-entity/:page/keyword/{:keyword}': (call) => searchInPage(call).length,
};
