/*
 * Serves product lists, product pages, bundles, related products, a viewer's recently seen
 * products and stock alerts. Opening a product page records a view in `productViews`, which the
 * `product-views` route later reads back, so the two depend on the same order of entries.
 */
import type { StockAlert } from '@/types/product';
import { productViews } from '../../data/catalog/activity';
import { inCatalog } from '../../data/catalog/lookup';
import { presentProduct } from '../../data/catalog/presentation';
import { findProduct, productsOf } from '../../data/catalog/products';
import { findProducts, productPage, topProducts } from '../../data/catalog/search';
import { refuse } from '../../kit/answers';
import type { Call, Routes } from '../../kit/call';

const productAt = (call: Call) => inCatalog(findProduct(call.market, call.param('product')), 'Product');

export const routes: Routes = {
  'GET /v3/products': (call) => productPage(findProducts(call), call),

  'GET /v3/products/:product': (call) => {
    const product = productAt(call);
    const memberId = call.viewer?._id;
    // Guests are shown the page without a view being recorded.
    if (memberId) {
      // The earlier view goes before the new one is added, so a product stands once per member and
      // its latest view comes last. Viewing A, B and then A again leaves B, A.
      productViews.remove((view) => view.memberId === memberId && view.productId === product.id);
      productViews.add({ memberId, productId: product.id });
    }
    return presentProduct(product, call);
  },

  'GET /v3/products/:product/bundles': (call) => {
    const { id } = productAt(call);
    // Bundles are products themselves; those whose `pack_detail` names this product are kept.
    const packs = productsOf(call.market).filter(({ pack_detail }) =>
      pack_detail.some((member) => member.id === id),
    );
    return productPage(packs, call);
  },

  'GET /v3/people-also-buy/:product': (call) => {
    const { id, parent_category, default_category } = productAt(call);
    // Suggests neighbours, not substitutes: for a product with parent category P and default
    // category A, one under P with default B qualifies, another one in A does not.
    const filter = {
      id: { $ne: id },
      'parent_category.id': parent_category?.id,
      'default_category.id': { $ne: default_category?.id },
    };
    return topProducts(call, filter, '-total_orders', 10);
  },

  'GET /v3/product-views': (call) => {
    // Reversing turns the order of adding into latest first. Views of products not found in this
    // market drop out, and a guest matches none, since stored views carry a member's id.
    const viewed = productViews
      .where(({ memberId }) => memberId === call.viewer?._id)
      .flatMap(({ productId }) => findProduct(call.market, productId) ?? [])
      .reverse();
    const { classification } = call.query;
    // `classification` arrives in the query as JSON text. Once parsed it overrides the same key in
    // the filter; when absent, the filter stays as it is.
    const filter = { ...call.filter, ...(classification && { classification: JSON.parse(classification) }) };
    return productPage(findProducts(call, filter, viewed), call);
  },

  'POST /v3/product-availability-alert': (call) => {
    const alert = call.body<StockAlert>();
    const memberId = call.member._id;
    // The result is dropped, as the call serves only to check that the product exists.
    inCatalog(findProduct(call.market, alert.product_id ?? ''), 'Product');
    if (!alert.email) refuse(400, 'EMAIL_REQUIRED', 'An e-mail address is required');
    // The alert is echoed with the member's id and is not stored here.
    return { ...alert, memberId };
  },
};
