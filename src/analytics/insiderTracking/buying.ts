/*
 * Reports what happens to the bag, from adding a product to buying it, to Insider. The mapping in
 * products.ts runs inside the tracker wrapper, so an error there is dropped like one from the SDK,
 * and the caller gets nothing back.
 */
import { insider } from '@/platform/insider';
import type { CartItem } from '@/types/cart';
import type { Order } from '@/types/order';
import type { Product, ProductCombination } from '@/types/product';
import { tracker } from '../tracker';
import { asText } from '../values';
import { bagLineProduct, PARSE_INSIDER_PRODUCT, purchasedProduct } from './products';

export const insiderAddToCart = tracker(
  (product: Product, vietnam: boolean, combination?: ProductCombination | null) =>
    insider.itemAddedToCart(PARSE_INSIDER_PRODUCT(product, vietnam, combination)),
);

export const insidervisitCartPage = tracker((lines: CartItem[], vietnam: boolean) => {
  // Insider gets one call per bag line, so an empty bag reports nothing.
  for (const line of lines) insider.visitCartPage(bagLineProduct(line, vietnam));
});

export const insiderItemRemovedFromCart = tracker((productId: string | number) =>
  insider.itemRemovedFromCart(String(productId)),
);

export const insiderCartCleared = tracker(() => insider.cartCleared());

export const insiderItemPurchased = tracker((order: Order, vietnam: boolean) => {
  // An empty _id falls through to id_order, and all lines of the order share the result.
  const saleId = asText(order._id || order.id_order);
  for (const line of order.products ?? []) {
    insider.itemPurchased(saleId, purchasedProduct(line, order, vietnam));
  }
});
