/*
 * Serves the products that can be reviewed, with their categories and brands. The list routes
 * share reviewable, which rewrites the call's filter into catalogue conditions, and differ in the
 * sort or extra condition they pass.
 */
import type { Filter } from '@/types/api';
import { valueAt } from '@/utils/records';
import { CATEGORIES, findCategory } from '../../data/catalog/categories';
import { brandsOf, inCatalog } from '../../data/catalog/lookup';
import { presentProduct } from '../../data/catalog/presentation';
import { findProduct } from '../../data/catalog/products';
import { findProducts, productPage } from '../../data/catalog/search';
import { tagGroups } from '../../data/profiles/beautyTags';
import type { Call, Routes } from '../../kit/call';
import { list, sorted, without } from '../../kit/list';

/**
 * Flags that steer the routes rather than describe a product, so reviewable strips them from the
 * conditions.
 */
const SWITCHES = ['is_reviewed', 'is_review', 'is_use_filter', 'is_you_might_love'];

const HAVE_YOU_TRIED = { id: 'Sudah Coba yang Ini?', vn: 'Bạn đã thử chưa?' };
const CURATED = { id: 'Pilihan Kivo', vn: 'Kivo tuyển chọn' };

/** The review side filters by beauty-profile tags, which share only their names with a product's tags. */
function tagCondition({ 'tags.id': ids, 'tags.name': names }: Filter): Filter {
  const chosen = [valueAt(ids, '$in') ?? []].flat();
  // Turns the chosen profile tag ids into names. With id 't1' named 'Oily', a product matches by a
  // tag named 'Oily' or by a tag with id 't1'.
  const named = tagGroups().flatMap(({ subtags }) => subtags.filter(({ _id }) => chosen.includes(_id)));
  const wanted = [valueAt(names, '$in') ?? [], named.map(({ name }) => name)].flat();
  // No tags asked for must mean no condition, since empty $in lists would match no product.
  if (chosen.length + wanted.length === 0) return {};
  return { tags: { $elemMatch: { $or: [{ name: { $in: wanted } }, { id: { $in: chosen } }] } } };
}

function reviewable(call: Call, more: Filter = {}) {
  const { filter } = call;
  const brandId = filter['brand.my_kivo_sql_id'];
  // Later spreads win: is_active_in_review follows the caller's filter and so cannot be switched
  // off by it, while a route's own conditions come last. The brand id is made a number, so '12'
  // becomes 12.
  return findProducts(call, {
    ...without(filter, ...SWITCHES, 'tags.id', 'tags.name'),
    ...tagCondition(filter),
    ...(brandId ? { 'brand.my_kivo_sql_id': Number(brandId) } : {}),
    ...(filter.is_reviewed ? { 'review_stats.total_reviews': { $gt: 0 } } : {}),
    is_active_in_review: true,
    ...more,
  });
}

export const routes: Routes = {
  'GET /products': (call) => productPage(reviewable(call), call, '-total_orders'),

  'GET /products/count': (call) => reviewable(call).length,

  'GET /products/featured/trending': (call) =>
    productPage(reviewable(call, { is_trending: true }), call, '-total_orders'),

  'GET /products/featured/trending/title': (call) => CURATED[call.market],

  'GET /products/featured/have-you-tried': (call) => productPage(reviewable(call), call, '-created_at'),

  'GET /products/featured/have-you-tried/title': (call) => HAVE_YOU_TRIED[call.market],

  'GET /products/:id': (call) => {
    const candidate = findProduct(call.market, call.param('id'));
    // With is_review set, a product not open for review is treated like one that does not exist.
    // Without the flag it is still shown.
    const isHidden = call.filter.is_review && !candidate?.is_active_in_review;
    const product = inCatalog(isHidden ? undefined : candidate, 'Product');
    // rating_types are looked up in the category table and stay undefined when the product has no
    // known default category.
    const rating_types = findCategory(product.default_category?.id ?? '')?.rating_types;
    return { ...presentProduct(product, call), category: { ...product.default_category, rating_types } };
  },

  'GET /product/categories': (call) => {
    const id = call.filter.my_tavrine_sql_id;
    // The test is against undefined, not truthiness, so an id of 0 still filters. Other members of
    // the call's filter are not passed on.
    return list(CATEGORIES, call, { filter: id === undefined ? {} : { my_tavrine_sql_id: Number(id) } });
  },

  'GET /product/categories/:id/brands': (call) =>
    sorted(
      brandsOf(
        reviewable(call, { 'categories.id': inCatalog(findCategory(call.param('id')), 'Category')._id }),
      ),
      'name',
    ),
};
