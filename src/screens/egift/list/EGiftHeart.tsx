import { observer } from 'mobx-react-lite';
import { ADD_TO_WISHLIST } from '@/analytics/analyticsHelpers/constants';
import { analyticsLogger } from '@/analytics/analyticsLogger';
import { HeartButton, useWishlistToggle } from '@/components';
import { useSignInGate } from '@/hooks/useSignInGate';
import type { Product } from '@/types/product';

/** Unlike a product tile's heart it offers no collections, and reports every tap. */
export const EGiftHeart = observer(({ product }: { product: Product }) => {
  const whenSignedIn = useSignInGate();
  const { isWishlisted, flip } = useWishlistToggle(product, product.default_combination);

  function onAddWishlist() {
    flip();
    analyticsLogger.logEvent(ADD_TO_WISHLIST);
  }

  return (
    <HeartButton
      isWishlisted={isWishlisted}
      onPress={() => whenSignedIn(onAddWishlist, { sendGoBack: true, reopens: true })}
    />
  );
});
