import { useNavigation } from '@react-navigation/native';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { CONTENT_WIDTH, Colors, CustomSpacing, dimensions } from '@/theme';
import type { ProductReview } from '@/types/review';
import { thousandFormatter } from '@/utils/counts';
import { textLengthFormater } from '@/utils/text';
import { createCombinationString } from '@/utils/variantTexts';
import { useSheet } from '../../BaseModal/useSheet';
import { Image } from '../../Image/Image';
import { RatingStar } from '../../RatingStar/RatingStar';
import { Text } from '../../Text/Text';
import { ReadMoreLink } from '../parts/ReadMoreLink';
import { ScoreLine } from '../parts/ScoreLine';
import { PHOTO_TILE_SIZE, ReviewPhotoStrip } from '../photos/ReviewPhotoStrip';
import { ReadMoreCard } from '../readMore/ReadMoreCard';
import { authorOf, coverSource } from '../reviewRecord';

interface MostReviewCardProps {
  data: ProductReview;
  index?: number;
  totalData?: number;
}

const EXCERPT_LENGTH = 150;

/** A card of the carousel of a category's most reviewed products. */
export function MostReviewCard({ data, index, totalData = 0 }: MostReviewCardProps) {
  const navigation = useNavigation();
  const readMore = useSheet();
  const { product, details = '' } = data;
  const author = authorOf(data);
  const productScore = product?.counter_review_rating ?? data.average_rating ?? 0;
  const reviewCount = product?.counter_review_user || product?.review_stats?.total_reviews;
  const onReadMore = details.length > EXCERPT_LENGTH ? readMore.present : undefined;

  function openProduct() {
    const id = data.product_id ?? product?.id;
    if (id) navigation.navigate('DetailProductReviewScreen', { id, title: product?.name });
  }

  return (
    <View
      role="article"
      style={[styles.card, index === 0 && styles.first, index === totalData - 1 && styles.last]}
    >
      <View style={styles.header}>
        <Pressable role="link" style={styles.product} onPress={openProduct}>
          <Image source={coverSource(product)} style={styles.cover} />
          <View style={styles.names}>
            <Text type="brandLabel" numberOfLines={1}>
              {product?.brand?.name?.toUpperCase()}
            </Text>
            <Text type="filterLabel" numberOfLines={1}>
              {product?.name}
            </Text>
            {reviewCount ? (
              <Text type="timeLabel">{`(${thousandFormatter(reviewCount)} reviews)`}</Text>
            ) : null}
          </View>
        </Pressable>
        <RatingStar isSingleStar rating={productScore} ratingText={styles.score} />
      </View>
      <View style={styles.body}>
        <ScoreLine
          rating={data.average_rating}
          isExpert={author?.is_expert_reviewer}
          isVerified={data.is_verified_purchase}
          name={author?.name}
        />
        <Text style={styles.text} onPress={onReadMore}>
          {textLengthFormater(details, EXCERPT_LENGTH)}{' '}
          {onReadMore && <ReadMoreLink inBrackets onPress={onReadMore} />}
        </Text>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.photos}>
          <ReviewPhotoStrip data={data} maxTiles={data.images?.length} />
        </ScrollView>
      </View>
      <ReadMoreCard
        innerRef={readMore.ref}
        close={readMore.close}
        data={data}
        isProductRating={productScore}
        attributeProduct={createCombinationString(product)}
        showBadgeInHorizontal
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: CONTENT_WIDTH,
    marginRight: CustomSpacing(4),
    borderWidth: 1,
    borderColor: Colors.NEUTRAL_300,
    borderRadius: CustomSpacing(4),
    backgroundColor: Colors.WHITE,
    overflow: 'hidden',
  },
  first: { marginLeft: CustomSpacing(16) },
  last: { marginRight: CustomSpacing(16) },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: CustomSpacing(16),
  },
  product: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(8) },
  cover: { width: CustomSpacing(50), height: CustomSpacing(50) },
  names: { width: dimensions.screenWidth * 0.4, gap: CustomSpacing(2) },
  score: { marginLeft: CustomSpacing(4) },
  body: {
    flexGrow: 1,
    gap: CustomSpacing(12),
    padding: CustomSpacing(16),
    backgroundColor: Colors.WHITE_SNOW,
  },
  text: { flexGrow: 1 },
  photos: { flexGrow: 0, height: PHOTO_TILE_SIZE },
});
