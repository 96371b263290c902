/*
 * Joins the wishlist store to an optimistic switch, so that a heart can show the wanted state
 * while the request is under way.
 */
import { useOptimisticToggle } from '@/hooks/useOptimisticToggle';
import type { WishlistToggle } from '@/stores/shop/wishlist/Wishlist';
import { useStores } from '@/stores/useStores';
import type { Product, ProductCombination } from '@/types/product';

/** For an observer: whether a variant is on the wishlist, and a member's flip of that. */
export function useWishlistToggle(
  product: Product,
  variant: ProductCombination | undefined,
  isListed = variant?.is_wishlist,
) {
  const { authStore, shopStore } = useStores();
  const { wishlist } = shopStore;
  // The store's mark wins over `isListed`, even when it is false, so an item just removed stays
  // off although its record still says listed. Signed out, the value is false.
  const { isOn, toggle } = useOptimisticToggle({
    id: variant?._id,
    value: authStore.authenticated && Boolean(wishlist.marks[variant?._id ?? ''] ?? isListed),
  });

  const flip = (options?: Omit<WishlistToggle, 'data' | 'isWanted'>) =>
    void toggle((isWanted) => {
      const data = { product_combination_id: variant?._id, product_id: product.id };
      return wishlist.addWishlistData({ ...options, data, isWanted });
    });

  return { isWishlisted: isOn, flip };
}
