import { reportAddedToCart, reportAddedToWishlist } from '@/analytics/branchEvents/product';
import { tracker } from '@/analytics/tracker';
import { catalogService } from '@/services/catalog';
import type { CartUpdateRequest } from '@/types/cart';

// These two Branch events look the product up first, which puts them above the services.

interface WishlistAddition {
  data: { product_id: number | string; product_combination_id?: string };
}

const fetchProduct = async (id: number | string) =>
  (await catalogService.getDetailProductsV3({ slug: id })).data.data;

export const branchEventAddToCart = tracker(async ({ product: line }: CartUpdateRequest) => {
  const product = await fetchProduct(line.id);
  if (product) await reportAddedToCart(product, line.combination_id, line.quantity);
});

export const branchEventAddToWishlist = tracker(async ({ data }: WishlistAddition) => {
  const product = await fetchProduct(data.product_id);
  if (product) await reportAddedToWishlist(product, data.product_combination_id);
});
