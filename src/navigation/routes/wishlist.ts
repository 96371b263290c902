import type { WishlistRoutes } from '@/types/routes/wishlist';
import { leftTitle } from '../header/headerSpec';
import { BAG } from '../header/rightParts';
import { MAIN_STACKS, type RouteTable } from '../routeEntry';

export const wishlistRoutes: RouteTable<WishlistRoutes> = {
  WishListScreen: {
    stacks: MAIN_STACKS,
    header: () => leftTitle('Wishlist', { right: { type: 'wishlist' } }),
  },
  YourWishlist: {
    stacks: MAIN_STACKS,
    header: () => leftTitle('All Wishlist', { right: { ...BAG, notification: true } }),
  },
  CollectionAddProduct: {
    stacks: MAIN_STACKS,
  },
  CollectionDetailsScreen: {
    stacks: MAIN_STACKS,
  },
};
