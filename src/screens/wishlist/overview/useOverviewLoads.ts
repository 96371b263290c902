import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useStores } from '@/stores/useStores';

/** Loads the collections and the wishlist at every focus. Out of focus it is neither loading nor ready. */
export function useOverviewLoads() {
  const { shopStore, newsfeedStore } = useStores();
  const { wishlist } = shopStore;
  const { userCollections } = newsfeedStore;
  const [phase, setPhase] = useState<'loading' | 'ready' | 'away'>('loading');

  useFocusEffect(
    useCallback(() => {
      let isFocused = true;
      setPhase('loading');
      void wishlist.getWishListCountData();
      void Promise.all([
        userCollections.fetchUserCollection({ keepsFurther: true }),
        wishlist.getWishlistData(),
      ]).then(() => {
        if (isFocused) setPhase('ready');
      });
      return () => {
        isFocused = false;
        setPhase('away');
      };
    }, [wishlist, userCollections]),
  );

  return { isLoading: phase === 'loading', isReady: phase === 'ready' };
}
