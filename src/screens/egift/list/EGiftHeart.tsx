import { observer } from 'mobx-react-lite';
import { ADD_TO_WISHLIST } from '@/analytics/analyticsHelpers/constants';
import { analyticsLogger } from '@/analytics/analyticsLogger';
import { svgIcons } from '@/assets';
import { IconButton } from '@/components';
import { useOptimisticToggle } from '@/hooks/useOptimisticToggle';
import { useSignInGate } from '@/hooks/useSignInGate';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import type { Product } from '@/types/product';

/** Unlike a product tile's heart it offers no collections, and reports every tap. */
export const EGiftHeart = observer(
  ({ product: { id, default_combination: variant } }: { product: Product }) => {
    const { wishlist } = useStores().shopStore;
    const whenSignedIn = useSignInGate();
    const { isOn, toggle } = useOptimisticToggle({
      id: variant?._id,
      value: Boolean(wishlist.marks[variant?._id ?? ''] ?? variant?.is_wishlist),
    });

    function onAddWishlist() {
      void toggle(() =>
        wishlist.addWishlistData({ data: { product_combination_id: variant?._id, product_id: id } }),
      );
      analyticsLogger.logEvent(ADD_TO_WISHLIST);
    }

    return (
      <IconButton
        role="checkbox"
        accessibilityLabel={t('Wishlist')}
        aria-checked={isOn}
        iconSource={isOn ? svgIcons.LOVE_LIKED_ICON : svgIcons.LIKE_LOVE_ICON}
        spacerSize={0}
        onPress={() =>
          whenSignedIn(onAddWishlist, { sendGoBack: true, name: 'ShopScreen', screen: 'EGiftListScreen' })
        }
      />
    );
  },
);
