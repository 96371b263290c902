import { observer } from 'mobx-react-lite';
import { HeartButton, useWishlistHeart } from '@/components';
import type { Product } from '@/types/product';

type PageHeartProps = { product: Product } & Parameters<typeof useWishlistHeart>[1];

export const PageHeart = observer(({ product, ...options }: PageHeartProps) => {
  const { isWishlisted, toggle } = useWishlistHeart(product, options);
  return <HeartButton isWishlisted={isWishlisted} size={24} onPress={toggle} />;
});
