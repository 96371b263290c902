/*
 * Serves the flash sale sessions with their products, and puts flash prices on products presented
 * elsewhere. Loading the module registers that amendment, so importing it has an effect beyond its
 * routes. Both listing routes go through `sessionsWith` and differ only in which products they
 * want. `sessionsWith` sets the flash price itself only for sessions that are not live.
 */
import { flashSaleRuleOf } from '../../data/cart/priceRules';
import { exactMatches } from '../../data/catalog/keywords';
import { amendProducts, presentProduct } from '../../data/catalog/presentation';
import type { CatalogProduct } from '../../data/catalog/products';
import { atFlashPrice, flashSaleSession, flashSaleSessions } from '../../data/shopfront/flashSales';
import type { Call, Routes } from '../../kit/call';
import { paged } from '../../kit/list';

// The running session's terms are the ones that the bag charges by, so its quotas follow the orders.
amendProducts((product, { market }) => {
  // The first variant with a rule decides for the whole product. Variants without one vanish
  // through the empty list, and a product with no rule at all passes unchanged.
  const [rule] = product.combinations.flatMap(({ _id }) => flashSaleRuleOf(market, _id) ?? []);
  return rule ? atFlashPrice(product, rule, flashSaleSession('live', market).end_date) : product;
});

/** Every session, each with the asked page of those of its products that are `wanted`. */
const sessionsWith = (call: Call, wanted: (product: CatalogProduct, sessionId: string) => boolean) =>
  flashSaleSessions(call.market).map(({ offers, ...session }) => ({
    ...session,
    products: paged(
      offers.filter(({ product }) => wanted(product, session._id)),
      call,
    ).map(({ product, rule }) =>
      presentProduct(session.is_live ? product : atFlashPrice(product, rule, session.end_date), call),
    ),
  }));

export const routes: Routes = {
  'GET /v3/product-price-rules/new': (call) => {
    // Each filter counts only when given, and both must hold. They choose products, not sessions,
    // so a session that was not asked for still appears, just without products.
    const { product_price_rule, brand_name } = call.filter;
    return sessionsWith(
      call,
      ({ brand }, sessionId) =>
        (!product_price_rule || sessionId === product_price_rule) &&
        (!brand_name || brand.name === brand_name),
    );
  },

  'GET /v3/product-price-rules/new/count': ({ market, filter }) =>
    flashSaleSessions(market).find(({ _id }) => _id === filter.id)?.offers.length ?? 0,

  'GET /v3/search-entity/flashsale/keyword/{:keyword}': (call) =>
    sessionsWith(call, (product) => exactMatches([product], call.param('keyword')).length > 0),
};
