import { useNavigation } from '@react-navigation/native';
import { ADD_TO_WISHLIST } from '@/analytics/analyticsHelpers/constants';
import { analyticsLogger } from '@/analytics/analyticsLogger';
import { facebookAddToWishlist } from '@/analytics/facebookEvents/browsing';
import { insiderAddtoWishlist } from '@/analytics/insiderTracking/browsing';
import { useSignInGate } from '@/hooks/useSignInGate';
import { useStores } from '@/stores/useStores';
import type { StackNavigation } from '@/types/navigation';
import type { Product, ProductCombination } from '@/types/product';
import { useWishlistToggle } from './useWishlistToggle';

interface HeartOptions {
  /** The variant to keep. Default: the product's default variant. */
  combination?: ProductCombination | null;
  /** What the record says. Default: the variant's `is_wishlist`. */
  isListed?: boolean;
  /** Takes the place of the report and the offer that follow an add. */
  onAdded?: () => void;
  onRemoved?: () => void;
}

/** A product's heart, for an observer. An add is reported and followed by the offer to keep it in a collection. */
export function useWishlistHeart(
  product: Product,
  { combination, isListed, onAdded, onRemoved }: HeartOptions = {},
) {
  const { shopStore, newsfeedStore } = useStores();
  const { wishlist, productSheets } = shopStore;
  const navigation = useNavigation<StackNavigation>();
  const whenSignedIn = useSignInGate();

  const variant = combination ?? product.default_combination ?? product.combinations?.[0];
  const { isWishlisted, flip } = useWishlistToggle(product, variant, isListed);

  function offerCollections() {
    analyticsLogger.logEvent(ADD_TO_WISHLIST);
    insiderAddtoWishlist(product);
    facebookAddToWishlist(product);
    if (!navigation.isFocused()) return;
    wishlist.setWishlistedProduct([product]);
    productSheets.show({ wishlisted: { product, navigation } });
    const { userCollections } = newsfeedStore;
    if (!userCollections.userCollectionData?.length) void userCollections.fetchUserCollection();
  }

  const send = () =>
    flip({
      isFromProductCardButton: false,
      onSuccess: (isAdded) => (isAdded ? (onAdded ?? offerCollections)() : onRemoved?.()),
    });

  return { isWishlisted, toggle: () => whenSignedIn(send) };
}
