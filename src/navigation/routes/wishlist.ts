import { CollectionDetailsScreen } from '@/screens/wishlist/detail/CollectionDetailsScreen';
import { YourWishlist } from '@/screens/wishlist/list/YourWishlist';
import { WishListScreen } from '@/screens/wishlist/overview/WishListScreen';
import { CollectionAddProduct } from '@/screens/wishlist/picker/CollectionAddProduct';
import type { WishlistRoutes } from '@/types/routes/wishlist';
import { leftTitle } from '../header/headerSpec';
import { BAG } from '../header/rightParts';
import type { RouteTable } from '../routeEntry';

export const wishlistRoutes: RouteTable<WishlistRoutes> = {
  WishListScreen: {
    screen: () => WishListScreen,
    header: () => leftTitle('Wishlist', { right: { type: 'wishlist' } }),
  },
  YourWishlist: {
    screen: () => YourWishlist,
    header: () => leftTitle('All Wishlist', { right: { ...BAG, notification: true } }),
  },
  CollectionAddProduct: {
    screen: () => CollectionAddProduct,
    card: true,
  },
  CollectionDetailsScreen: {
    screen: () => CollectionDetailsScreen,
  },
};
