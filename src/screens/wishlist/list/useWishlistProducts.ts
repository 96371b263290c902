import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useStores } from '@/stores/useStores';
import { isVietnam } from '@/utils/session';
import { type WishlistFilter, wishlistQuery } from './wishlistQuery';

/** The list and its count, which always go by the same filter. Both load at every focus. */
export function useWishlistProducts() {
  const { wishlist } = useStores().shopStore;
  const [filter, setFilter] = useState<WishlistFilter>();

  const reload = useCallback(() => {
    const query = wishlistQuery(filter, isVietnam());
    void wishlist.getWishlistData(query);
    void wishlist.getWishListCountData(query);
  }, [wishlist, filter]);
  useFocusEffect(reload);

  return {
    pager: wishlist.pager,
    count: wishlist.getWishListCountResponse?.count,
    filter,
    setFilter,
    reload,
    recount: () => void wishlist.getWishListCountData(wishlistQuery(filter, isVietnam())),
  };
}
