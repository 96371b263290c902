import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { CollectionProducts, Icon, Text } from '@/components';
import { t } from '@/i18n';
import { CONTENT_WIDTH, Colors, CustomSpacing, Layout } from '@/theme';
import type { Collection } from '@/types/collection';
import type { Product } from '@/types/product';
import { coverOf } from '@/utils/products';

type CollectionCardProps = {
  onPress: () => void;
  /** The owner's three-dot button, beside the count. */
  action?: ReactNode;
} & (
  | { type?: undefined; data: Collection }
  | {
      type: 'wishlist';
      /** Without a number while that is not known. */
      data: { products?: Product[] | null; total_products: number | null };
    }
);

/** A cell of the two-column collection grids. */
export const COLLECTION_TILE = {
  width: (CONTENT_WIDTH - CustomSpacing(8)) / 2,
  height: CustomSpacing(233),
};

/** One collection, or the whole wishlist, as a mosaic of its products. */
export function CollectionCard({ type, data, action, onPress }: CollectionCardProps) {
  const isWishlist = type === 'wishlist';
  const { total_products: total = 0 } = data;

  const images = isWishlist
    ? data.products?.map((product) => coverOf(product.images)?.url)
    : data.products?.map(({ image }) => image);
  return (
    <View>
      <Pressable role="button" style={[styles.card, isWishlist && styles.wishlist]} onPress={onPress}>
        <View style={[styles.mosaic, !images?.length && styles.blank]}>
          <CollectionProducts
            images={total === null ? images?.slice(0, 4) : images}
            totalImages={total ?? undefined}
          />
        </View>
        <View style={styles.title}>
          {isWishlist && <Icon xml={svgIcons.LOVE_LIKED_ICON} width={16} height={16} />}
          <Text type="textBaseBold" numberOfLines={1} style={Layout.flex}>
            {isWishlist ? t('all_wishlist') : data.title}
          </Text>
        </View>
        {total !== null && (
          <Text type="timeLabel">{`${total} ${t(total > 1 ? 'Products' : 'Product')}`}</Text>
        )}
      </Pressable>
      {action ? <View style={styles.action}>{action}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...COLLECTION_TILE,
    gap: CustomSpacing(4),
    padding: CustomSpacing(8),
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.NEUTRAL_200_F5,
  },
  wishlist: { backgroundColor: Colors.PINK_LAVENDER_BLUSH },
  mosaic: {
    height: CustomSpacing(159),
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: CustomSpacing(8),
  },
  blank: { borderRadius: CustomSpacing(4), backgroundColor: Colors.WHITE },
  title: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(4) },
  action: { position: 'absolute', right: CustomSpacing(8), bottom: CustomSpacing(12) },
});
