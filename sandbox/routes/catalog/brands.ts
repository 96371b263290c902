/*
 * Lists and looks up brands, and gathers the extra content, promotions and products of a single
 * one. Routes with the brand in the path resolve it through `findBrand` and `inCatalog`, while
 * those that take `brand_id` as a filter go through `makersAskedFor`.
 */
import { groupFirstAlphabet } from '@/utils/alphabet';
import { brandExtra, brandPromotions } from '../../data/catalog/brandPages';
import { BRANDS, findBrand, MAKERS } from '../../data/catalog/brands';
import { brandsOf, inCatalog } from '../../data/catalog/lookup';
import { findProducts, productPage } from '../../data/catalog/search';
import type { Call, Routes } from '../../kit/call';
import { list, paged, sorted } from '../../kit/list';

/**
 * A missing or unknown `brand_id` matches no maker, so the routes built on this answer an empty
 * list.
 */
const makersAskedFor = (call: Call) => MAKERS.filter(({ brand }) => brand._id === call.filter.brand_id);

export const routes: Routes = {
  'GET /v3/brands': (call) => {
    // The app sends this flag as a text.
    const { is_featured, ...filter } = call.filter;
    // The flag is handled here and so is left out of the filter passed on. Any non-empty text
    // switches it on.
    return list(is_featured ? BRANDS.filter((brand) => brand.is_featured) : BRANDS, call, { filter });
  },

  'GET /v3/brands/letters': () =>
    Object.fromEntries(
      groupFirstAlphabet(sorted(BRANDS, 'name'), 'name').map(({ title, data }) => [title, data]),
    ),

  'GET /v3/brands/distinct/products': (call) =>
    paged(sorted(brandsOf(findProducts(call)), 'name'), call, BRANDS.length),

  'GET /v3/brands/:brand': (call) => inCatalog(findBrand(call.param('brand')), 'Brand'),

  'GET /v3/brand-extra': (call) => makersAskedFor(call).flatMap((maker) => brandExtra(maker, call) ?? []),

  'GET /v3/promotions': (call) => makersAskedFor(call).flatMap((maker) => brandPromotions(maker, call)),

  'GET /v3/brand-curated-sections/brand/:brand/section/:section': (call) => {
    // Resolved first because the product filter needs the brand's id. The section in the path is
    // not read.
    const { _id } = inCatalog(findBrand(call.param('brand')), 'Brand');
    return productPage(findProducts(call, { 'brand.id': _id, is_active_in_tavrine: true }), call);
  },
};
