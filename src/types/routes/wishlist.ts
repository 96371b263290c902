export type WishlistRoutes = {
  WishListScreen: undefined;
  YourWishlist: undefined;
  /** "add_product" adds to the collection `_id`; the other types create one. */
  CollectionAddProduct: { type: 'add_product' | 'wishlist' | ''; _id?: string };
  /** `id` is that of the collection's newsfeed post. */
  CollectionDetailsScreen: { id: string };
};
