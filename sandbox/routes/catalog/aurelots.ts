/*
 * Serves the point catalogues: their settings, which of them a viewer may open, and their
 * products. `productsAt` resolves the catalogue in the path for both the count and the list, so
 * the two work on the same products and refuse a missing catalogue alike.
 */
import { findProduct } from '../../data/catalog/products';
import { pointsOf } from '../../data/points';
import {
  asTroviaProduct,
  catalogueId,
  catalogueProducts,
  troviaSettings,
} from '../../data/trovia/catalogues';
import { found } from '../../kit/answers';
import type { Call, Routes } from '../../kit/call';
import { list } from '../../kit/list';

const productsAt = (call: Call) => found(catalogueProducts(call.param('id'), call.market), 'Catalogue');

export const routes: Routes = {
  'GET /settings': ({ filter, market }) => (filter.name === 'kivo_trovia' ? troviaSettings(market) : null),

  // Guests may look. The exclusive catalogue opens with a member's first points.
  'GET /v3/users/me/aurelots': ({ viewer, filter: { type } }) =>
    type === 'more' || (type === 'exclusive' && viewer && pointsOf(viewer) > 0)
      ? { _id: catalogueId(type) }
      : null,

  'GET /v3/aurelots/:id/products/count': (call) => productsAt(call).length,

  'GET /v3/aurelots/:id/products': (call) => {
    const { market, filter } = call;
    const id = call.param('id');
    // With `is_fetch_detail_only` set, the answer is one product instead of a list. It is looked
    // up in the whole market by `filter.id`, without going through `productsAt`.
    if (!filter.is_fetch_detail_only)
      return list(
        productsAt(call).map((product) => asTroviaProduct(product, id, market)),
        call,
      );
    const product = findProduct(market, String(filter.id));
    return product && asTroviaProduct(product, id, market);
  },
};
