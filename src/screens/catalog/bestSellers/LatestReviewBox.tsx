import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { CompactExcerpt, Icon, ReadMoreCard, Text, useSheet } from '@/components';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { ReviewedBestSeller } from '@/types/bestSeller';
import { createCombinationString } from '@/utils/variantTexts';

interface LatestReviewBoxProps {
  review: ReviewedBestSeller['reviews'];
  isBestSeller?: boolean;
}

export function LatestReviewBox({ review, isBestSeller }: LatestReviewBoxProps) {
  const readMore = useSheet();
  const { details, images = [], user, product, average_rating } = review ?? {};
  const rating = (Number(average_rating) || 0).toFixed(1);

  return (
    <View style={styles.box}>
      <View style={[Layout.flexRowBetween, styles.figures]}>
        <View style={styles.figure}>
          <Icon xml={svgIcons.STAR_FILL_ICON} width={12} height={12} />
          <Text type="textBaseSmallBold" style={styles.rating}>
            {rating}
          </Text>
        </View>
        {images.length > 0 && (
          <View style={styles.figure}>
            <Text type="textBaseSmall" style={styles.photoCount}>
              {images.length}
            </Text>
            <Icon xml={svgIcons.BEST_SELLER_DEFAULT} width={12} height={12} />
          </View>
        )}
      </View>
      <CompactExcerpt
        details={details}
        numberOfLines={3}
        noEllipsis={isBestSeller}
        linkColor={isBestSeller ? Colors.FLAMINGO_600 : Colors.FLAMINGO_700}
        onReadMore={readMore.present}
      />
      <ReadMoreCard
        innerRef={readMore.ref}
        close={readMore.close}
        data={{ details, images, owner: user }}
        isProductRating={rating}
        attributeProduct={createCombinationString(product)}
        showBadgeInHorizontal
        showuserBadgeInline
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexGrow: 1,
    minHeight: CustomSpacing(145),
    padding: CustomSpacing(8),
    borderRadius: CustomSpacing(4),
    backgroundColor: Colors.NEUTRAL_200_F5,
  },
  figures: { marginBottom: CustomSpacing(10) },
  figure: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(5) },
  rating: { color: Colors.FLAMINGO_400 },
  photoCount: { color: Colors.CHARCOAL_500 },
});
