import type { Filter } from '@/types/api';
import { isRecord } from '@/utils/records';
import type { Call } from '../../kit/call';
import { matching, paged, sorted, without } from '../../kit/list';
import { hash } from '../../kit/random';
import { closestMatches } from './keywords';
import { presentProducts } from './presentation';
import { type CatalogProduct, productsOf } from './products';

const PRICE = 'default_combination.price_after_discount';
const REVIEWS = 'review_stats.total_reviews';

// Keys that steer the back end and say nothing about a product.
const SWITCHES = [
  'keyword',
  'types',
  'elasticSearch',
  'is_old_request',
  'is_old_response',
  'is_global_search',
  'is_disable_in_apps',
  'is_purchased_product',
  'is_children',
  'is_deleted',
];

const REVIEWER_TYPES = ['user.skin_types.id', 'user.hair_types.id'];

// Keys that stand for a condition on another field.
const SHORTHANDS: Partial<Record<string, (value: unknown) => Filter>> = {
  id: (id) => ({ id: typeof id === 'string' ? Number(id) : id }),
  price: (range) => ({ [PRICE]: range }),
  sale: (is_sale) => ({ is_sale }),
  category_id: (ids) => ({ 'categories.id': ids }),
  just_arrived: (is_new) => ({ is_new, is_active_in_tavrine: true }),
  get_in_stock: (is_in_stock) => ({ is_in_stock }),
  'is_bundle_pack.is_active_in_tavrine': (is_active_in_tavrine) => ({
    classification: 'bundle_virtual',
    is_active_in_tavrine,
  }),
  noegift: () => ({ classification: { $ne: 'egift' } }),
};

const SORT_NAMES: Partial<Record<string, string>> = {
  'most-review': `-${REVIEWS}`,
  '-total_reviews': `-${REVIEWS}`,
  expensive: `-${PRICE}`,
  cheapest: PRICE,
  aToZ: 'name',
  zToA: '-name',
  newest: '-created_at',
  '-six_month_total_orders': '-six_months_total_orders',
  // The app sends these two without a sign and means "first".
  six_months_total_orders: '-six_months_total_orders',
  is_active_in_tavrine: '-is_active_in_tavrine',
};

/** Whether reviewers of one of these skin or hair types liked the product: a fixed third of the catalog for each. */
function suits(product: CatalogProduct, wanted: unknown) {
  const types = [(isRecord(wanted) ? wanted.$in : wanted) ?? []].flat();
  return types.length === 0 || types.some((type) => hash(`${product.id} ${type}`) % 3 === 0);
}

/** The products that meet a filter as the app writes it, in catalog order. */
export function findProducts(call: Call, filter = call.filter, among = productsOf(call.market)) {
  const conditions = Object.entries(without(filter, ...SWITCHES, ...REVIEWER_TYPES)).map(
    ([key, value]) => SHORTHANDS[key]?.(value) ?? { [key]: value },
  );
  const found = typeof filter.keyword === 'string' ? closestMatches(among, filter.keyword) : among;
  return matching(found, conditions.length > 0 ? { $and: conditions } : {}).filter((product) =>
    REVIEWER_TYPES.every((key) => suits(product, filter[key])),
  );
}

export const sortProducts = (products: readonly CatalogProduct[], sort = '') =>
  sorted(
    products,
    sort
      .split(/[\s,+]+/)
      .map((key) => SORT_NAMES[key] ?? key)
      .join(' '),
  );

/** The page that the call's `sort`, `skip` and `limit` ask for, ready to answer. */
export const productPage = (products: readonly CatalogProduct[], call: Call, defaultSort?: string) =>
  presentProducts(paged(sortProducts(products, call.query.sort || defaultSort), call), call);

/** The first few products in stock that meet a filter, ready to answer. */
export const topProducts = (call: Call, filter: Filter, sort: string, count: number) =>
  presentProducts(
    sortProducts(findProducts(call, { ...filter, is_in_stock: true }), sort).slice(0, count),
    call,
  );
