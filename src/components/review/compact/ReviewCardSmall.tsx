import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE, Layout } from '@/theme';
import type { ProductReview, ReviewedProduct } from '@/types/review';
import { createCombinationString } from '@/utils/variantTexts';
import { useSheet } from '../../BaseModal/useSheet';
import { GlobalButton } from '../../GlobalButton/GlobalButton';
import { Image } from '../../Image/Image';
import { RatingStar } from '../../RatingStar/RatingStar';
import { Text } from '../../Text/Text';
import { VariantPill } from '../parts/VariantPill';
import { ReviewPhotoStrip } from '../photos/ReviewPhotoStrip';
import { ReadMoreCard } from '../readMore/ReadMoreCard';
import { coverSource } from '../reviewRecord';
import { useBuyReviewed } from '../useBuyReviewed';
import { CompactExcerpt } from './CompactExcerpt';

interface ReviewCardSmallProps {
  data: ProductReview & { product: ReviewedProduct };
  style?: StyleProp<ViewStyle>;
}

/** A tile of the review grid on a profile. */
export const ReviewCardSmall = memo(function ReviewCardSmall({ data, style }: ReviewCardSmallProps) {
  const readMore = useSheet();
  const { product } = data;
  const { buyReviewedVariant } = useBuyReviewed(product);

  const variant = createCombinationString(product);
  const rating = product.counter_review_rating ?? 0;
  const isActiveTavrine = product.is_active_in_tavrine && product.is_in_stock_tavrine;

  return (
    <View role="article" style={[styles.tile, style]}>
      <View style={styles.product}>
        <Image source={coverSource(product)} style={styles.cover} />
        <View style={Layout.flex}>
          <Text type="brandLabel" numberOfLines={1}>
            {product.brand?.name}
          </Text>
          <Text type="filterLabel" numberOfLines={2}>
            {product.name}
          </Text>
        </View>
      </View>
      <VariantPill variant={variant} />
      <RatingStar
        isSingleStar
        starWidth={15.5}
        starHeight={14.3}
        rating={rating}
        count={product.counter_review_user}
        ratingText={styles.rating}
      />
      <View style={styles.review}>
        <CompactExcerpt
          details={data.details}
          linkColor={Colors.FLAMINGO_600}
          onReadMore={readMore.present}
        />
        <ReviewPhotoStrip data={data} maxTiles={2} />
      </View>
      <GlobalButton
        type="outline"
        size="medium"
        isCapitalize={false}
        label={t(isActiveTavrine ? 'Add to Bag' : 'Out of Stock').toUpperCase()}
        disabled={!isActiveTavrine}
        buttonStyle={styles.button}
        onPress={buyReviewedVariant}
      />
      <ReadMoreCard
        innerRef={readMore.ref}
        close={readMore.close}
        data={data}
        isProductRating={rating}
        attributeProduct={variant}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  tile: { gap: CustomSpacing(8), padding: CustomSpacing(8), backgroundColor: Colors.WHITE },
  product: { flexDirection: 'row', gap: CustomSpacing(8), marginBottom: CustomSpacing(4) },
  cover: { width: CustomSpacing(48), height: CustomSpacing(48), borderRadius: CustomSpacing(4) },
  rating: { marginLeft: CustomSpacing(4), fontSize: FONT_SIZE.small },
  review: { flexGrow: 1, gap: CustomSpacing(8) },
  button: { marginTop: CustomSpacing(16) },
});
