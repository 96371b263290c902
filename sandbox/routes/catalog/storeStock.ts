/*
 * Lists the near stores for a product and tells for each whether one variant is sold out or
 * running low.
 */
import { findProduct } from '../../data/catalog/products';
import { isNear, storesAround, withDistance } from '../../data/nearbyStores';
import { stockInStore } from '../../data/offlineStores';
import { found } from '../../kit/answers';
import type { Routes } from '../../kit/call';

const LOW_STOCK = 5;

export const routes: Routes = {
  'GET /products/:product/stores': (call) => {
    const product = found(findProduct(call.market, call.param('product')), 'Product');
    // A product that stores do not carry gives an empty list, whereas an unknown product is
    // refused above.
    if (!product.is_active_in_offline_store) return [];
    const variant =
      product.combinations.find(({ _id }) => _id === call.filter.combination_id) ??
      product.default_combination;
    return storesAround(call)
      .filter(isNear)
      .map((placed) => {
        // A stock of 0 sets only `out_of_stock`, 1 to 5 only `is_low_stock`, and 6 or more
        // neither.
        const stock = stockInStore(placed.store, product, variant);
        return {
          ...withDistance(placed),
          out_of_stock: stock === 0,
          is_low_stock: stock > 0 && stock <= LOW_STOCK,
        };
      });
  },
};
