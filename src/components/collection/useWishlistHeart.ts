import { useNavigation } from '@react-navigation/native';
import { ADD_TO_WISHLIST } from '@/analytics/analyticsHelpers/constants';
import { analyticsLogger } from '@/analytics/analyticsLogger';
import { facebookAddToWishlist } from '@/analytics/facebookEvents/browsing';
import { insiderAddtoWishlist } from '@/analytics/insiderTracking/browsing';
import { useOptimisticToggle } from '@/hooks/useOptimisticToggle';
import { useSignInGate } from '@/hooks/useSignInGate';
import type { Outcome } from '@/stores/core/request';
import { useStores } from '@/stores/useStores';
import type { StackNavigation } from '@/types/navigation';
import type { Product, ProductCombination } from '@/types/product';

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
  const { authStore, shopStore, newsfeedStore } = useStores();
  const { wishlist, productSheets } = shopStore;
  const navigation = useNavigation<StackNavigation>();
  const whenSignedIn = useSignInGate();

  const variant = combination ?? product.default_combination ?? product.combinations?.[0];
  const known = wishlist.marks[variant?._id ?? ''] ?? isListed ?? variant?.is_wishlist;
  const { isOn, toggle } = useOptimisticToggle({
    id: variant?._id,
    value: authStore.authenticated && Boolean(known),
  });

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

  async function send(expected: boolean): Promise<Outcome<boolean>> {
    const outcome = await wishlist.addWishlistData({
      isFromProductCardButton: false,
      data: { product_combination_id: variant?._id, product_id: product.id },
      onSuccess: (isWishlisted) => (isWishlisted ? (onAdded ?? offerCollections)() : onRemoved?.()),
    });
    // The back end toggles, so after a stale record it answers the opposite of what the heart shows.
    return outcome.status === 'fulfilled' && outcome.data !== expected ? { status: 'ignored' } : outcome;
  }

  return { isWishlisted: isOn, toggle: () => whenSignedIn(() => void toggle(send)) };
}
