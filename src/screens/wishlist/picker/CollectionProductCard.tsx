import { StyleSheet, View } from 'react-native';
import { CheckBox, Image, RatingStar, Text } from '@/components';
import { Colors, CustomSpacing, FONT_SIZE, Layout, PAGE_MARGIN } from '@/theme';
import type { Product } from '@/types/product';
import { coverOf } from '@/utils/products';
import { textLengthFormater } from '@/utils/text';

interface CollectionProductCardProps {
  product: Product;
  isSelected: boolean;
  onPress: () => void;
}

export function CollectionProductCard({ product, isSelected, onPress }: CollectionProductCardProps) {
  const { images, brand, name, review_stats: stats } = product;
  return (
    <View style={styles.row}>
      <Image source={{ uri: coverOf(images)?.url }} style={styles.picture} />
      <View style={styles.texts}>
        <Text type="textBaseSmallBold">{brand?.name?.toUpperCase()}</Text>
        <Text numberOfLines={2}>{textLengthFormater(name, 55)}</Text>
        {stats?.average_rating ? (
          <RatingStar
            rating={stats.average_rating}
            count={stats.total_reviews}
            starWidth={13}
            starHeight={13}
            ratingText={styles.rating}
          />
        ) : null}
      </View>
      <CheckBox checked={isSelected} accessibilityLabel={name} onChange={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    ...Layout.flexRowCenter,
    gap: CustomSpacing(12),
    marginHorizontal: PAGE_MARGIN,
    paddingVertical: CustomSpacing(12),
    borderBottomWidth: 1,
    borderColor: Colors.NEUTRAL_200,
  },
  picture: { width: CustomSpacing(70), height: CustomSpacing(70), borderRadius: CustomSpacing(8) },
  texts: { flex: 1, gap: CustomSpacing(4) },
  rating: { fontSize: FONT_SIZE.small },
});
