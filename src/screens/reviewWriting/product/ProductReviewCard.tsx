import { Pressable, StyleSheet, View } from 'react-native';
import { Image, RatingStar, Text } from '@/components';
import { Colors, CustomSpacing, FONT_SIZE, PAGE_MARGIN } from '@/theme';
import type { Product } from '@/types/product';
import { coverOf } from '@/utils/products';
import { ReviewerMark } from '../common/ReviewerMark';

interface ProductReviewCardProps {
  product: Product;
  isExpert?: boolean;
  isTrustedReview: boolean;
  onPress: () => void;
}

export function ProductReviewCard({ product, isExpert, isTrustedReview, onPress }: ProductReviewCardProps) {
  const { name, brand, images, review_stats: stats } = product;

  return (
    <Pressable role="button" aria-label={name} style={styles.row} onPress={onPress}>
      <Image useCDN source={{ uri: coverOf(images)?.url }} style={styles.image} />
      <View style={styles.texts}>
        <Text type="brandLabel">{brand?.name?.toUpperCase()}</Text>
        <Text numberOfLines={2}>{name}</Text>
        <RatingStar
          rating={stats?.average_rating ?? 0}
          count={stats?.total_reviews}
          ratingText={styles.rating}
        />
      </View>
      <ReviewerMark isExpert={isExpert} isBuyer={isTrustedReview} size={13} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(12),
    marginHorizontal: PAGE_MARGIN,
    paddingVertical: CustomSpacing(12),
    borderBottomWidth: 1,
    borderColor: Colors.NEUTRAL_200,
  },
  image: { width: CustomSpacing(70), height: CustomSpacing(70) },
  texts: { flex: 1, gap: CustomSpacing(4) },
  rating: { fontSize: FONT_SIZE.small },
});
