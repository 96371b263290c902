import { observer } from 'mobx-react-lite';
import { ADD_TO_WISHLIST } from '@/analytics/analyticsHelpers/constants';
import { analyticsLogger } from '@/analytics/analyticsLogger';
import { svgIcons } from '@/assets';
import { IconButton } from '@/components';
import { useSignInGate } from '@/hooks/useSignInGate';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { Colors } from '@/theme';
import type { Product } from '@/types/product';

/** Changes only once the wishlist has. */
export const RecentReviewHeart = observer(
  ({ product: { id, default_combination } }: { product: Product }) => {
    const { wishlist } = useStores().shopStore;
    const whenSignedIn = useSignInGate();
    const isWishlisted = Boolean(
      wishlist.marks[default_combination?._id ?? ''] ?? default_combination?.is_wishlist,
    );

    const toggle = () =>
      wishlist.addWishlistData({
        data: { product_combination_id: default_combination?._id, product_id: id },
        isWanted: !isWishlisted,
        onSuccess: () => analyticsLogger.logEvent(ADD_TO_WISHLIST),
      });

    return (
      <IconButton
        accessibilityLabel={t('Wishlist')}
        isOn={isWishlisted}
        iconSource={isWishlisted ? svgIcons.LOVE_LIKED_ICON : svgIcons.LIKE_LOVE_ICON}
        width={17.43}
        height={17.43}
        fill={isWishlisted ? undefined : Colors.CHARCOAL_400}
        onPress={() => whenSignedIn(toggle)}
      />
    );
  },
);
