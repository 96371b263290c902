import { Pressable, StyleSheet, View } from 'react-native';
import { ADD_TO_WISHLIST } from '@/analytics/analyticsHelpers/constants';
import { analyticsLogger } from '@/analytics/analyticsLogger';
import { Badge, Image, ModalImagesView, RatingStar, Text, useSheet } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE, TEXT_SIZE } from '@/theme';
import type { Product, ProductCombination } from '@/types/product';
import { coverOf } from '@/utils/products';
import { getCombinationAttributeValue } from '@/utils/variantTexts';
import { PageHeart } from '../common/PageHeart';
import { reviewPagePrice } from './reviewPagePrice';

export function DetailProductReviewInfo({
  data,
  combination,
}: {
  data: Product;
  combination: ProductCombination;
}) {
  const pictures = useSheet();
  const { total_reviews: total = 0, average_rating: rating = 0 } = data.review_stats ?? {};

  return (
    <View style={styles.row}>
      <Pressable role="button" aria-label={t('Picture')} style={styles.cover} onPress={pictures.present}>
        <Image
          source={{ uri: (coverOf(combination.images) ?? coverOf(data.images))?.url }}
          style={StyleSheet.absoluteFill}
        />
        {(data.is_in_stock === false || combination.is_out_of_stock_tavrine) && (
          <Text type="textBaseSmallBold" style={styles.band}>
            {t('OUT OF STOCK')}
          </Text>
        )}
      </Pressable>
      <View style={styles.texts}>
        <Text type="brandLabel">{data.brand?.name}</Text>
        <Text type="textDecorative" numberOfLines={2}>
          {data.name}
        </Text>
        {data.is_active_in_tavrine && <Offer combination={combination} />}
        <RatingStar
          showCount
          rating={total ? rating : 0}
          count={total}
          starWidth={13}
          starHeight={13}
          ratingText={TEXT_SIZE.small}
        />
      </View>
      <PageHeart
        product={data}
        combination={combination}
        isListed={combination.is_wishlist ?? data.is_wishlist}
        onRemoved={() => analyticsLogger.logEvent(ADD_TO_WISHLIST)}
      />
      <ModalImagesView
        type="product-review"
        visible={pictures.ref}
        images={data.images ?? []}
        brandName={data.brand?.name}
        productName={data.name}
      />
    </View>
  );
}

function Offer({ combination }: { combination: ProductCombination }) {
  const { price, sale } = reviewPagePrice(combination);
  const variant = getCombinationAttributeValue(combination.attributes, {
    joiner: ' - ',
    reversedKeys: true,
    hideValues: true,
  }).text;

  return (
    <>
      {variant ? <Badge label={variant} /> : null}
      <Text type="textBaseBold" style={sale && styles.sale}>
        {sale?.price ?? price}
      </Text>
      {sale && (
        <Text type="textBaseSmall" style={styles.sale}>
          <Text type="timeLabel" style={styles.struck}>
            {price}
          </Text>
          {` ${sale.label}`}
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: CustomSpacing(12), padding: CustomSpacing(16) },
  cover: { width: CustomSpacing(100), height: CustomSpacing(100), justifyContent: 'center' },
  band: {
    paddingVertical: CustomSpacing(4),
    fontSize: FONT_SIZE.xs,
    color: Colors.WHITE,
    textAlign: 'center',
    backgroundColor: Colors.BLACK_50,
  },
  texts: { flex: 1, gap: CustomSpacing(6) },
  sale: { color: Colors.BUTTON_RED },
  struck: { textDecorationLine: 'line-through' },
});
