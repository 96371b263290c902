import { observer } from 'mobx-react-lite';
import { svgIcons } from '@/assets';
import { IconButton, useWishlistHeart } from '@/components';
import { t } from '@/i18n';
import type { Product } from '@/types/product';

type PageHeartProps = { product: Product } & Parameters<typeof useWishlistHeart>[1];

export const PageHeart = observer(({ product, ...options }: PageHeartProps) => {
  const { isWishlisted, toggle } = useWishlistHeart(product, options);
  return (
    <IconButton
      role="checkbox"
      accessibilityLabel={t('Wishlist')}
      aria-checked={isWishlisted}
      iconSource={isWishlisted ? svgIcons.LOVE_LIKED_ICON : svgIcons.LIKE_LOVE_ICON}
      width={24}
      height={24}
      spacerSize={0}
      onPress={toggle}
    />
  );
});
