/*
 * Makes the titled product rails of the shop and of single stores. The pickers choose and order
 * the products, and rule wraps a list with its id, total and date.
 */
import { idOf } from '../../kit/random';
import { daysAgo } from '../../kit/time';
import type { Market } from '../accounts';
import { wording } from '../cart/carts';
import { buyableProducts, type CatalogProduct } from '../catalog/products';
import { type Store, stockInStore } from '../offlineStores';
import { inCategory, mostOrdered, newest, onSale } from './picks';

/**
 * The total is the length of the list given, after it was cut to size, not the number of products
 * that qualified. The age is in days; shopRules raises it from 1 to 5, so its rails are dated in
 * descending order.
 */
const rule = (type: string, title: string, products: CatalogProduct[], age = 0) => ({
  _id: idOf(`catalog rule ${title}`),
  type,
  title,
  products,
  total_products: products.length,
  is_active_in_tavrine: true,
  created_at: daysAgo(age),
});

export const shopRules = (market: Market) => [
  rule(
    'recommendation',
    wording(market, 'Lagi Viral', 'Đang Hot'),
    mostOrdered(buyableProducts(market), 20),
    1,
  ),
  rule('recommendation', wording(market, 'Diskon Pilihan', 'Giá Tốt'), mostOrdered(onSale(market), 18), 2),
  rule('recommendation', 'Makeup', mostOrdered(inCategory(market, 'Makeup'), 12), 3),
  rule('recommendation', 'Hair Care', mostOrdered(inCategory(market, 'Hair Care'), 8), 4),
  rule('whats_new_product', "What's New", newest(buyableProducts(market), 10), 5),
];

/** The rails of a store's page hold only what it stocks. */
export function storeRules(store: Store) {
  // Filtering comes before the picking, so that unstocked products don't use up the ten places.
  // The test looks at the default variant alone: a product stocked just in another variant is left
  // out.
  const stocked = buyableProducts(store.market).filter(
    (product) => stockInStore(store, product, product.default_combination) > 0,
  );
  return [
    rule('new_arrival', 'Just Landed', newest(stocked, 10)),
    rule(
      'best_seller',
      wording(store.market, 'Terlaris di Toko Ini', 'Bán Chạy Tại Cửa Hàng'),
      mostOrdered(stocked, 10),
    ),
  ].map((entry) => ({ ...entry, store_id: store._id }));
}
