import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import type { ReviewedProduct } from '@/types/review';
import { Image } from '../../Image/Image';
import { IconButton } from '../../icons/IconButton';
import { RatingStar } from '../../RatingStar/RatingStar';
import { Text } from '../../Text/Text';
import { coverSource, opensShopPage, type ReviewCardType } from '../reviewRecord';
import { useBuyReviewed } from '../useBuyReviewed';

interface ReviewedProductBlockProps {
  product: ReviewedProduct;
  type?: ReviewCardType;
  isByExpert?: boolean;
  isFromProfile?: boolean;
  useLoader?: boolean;
}

export function ReviewedProductBlock({
  product,
  type,
  isByExpert,
  isFromProfile,
  useLoader,
}: ReviewedProductBlockProps) {
  const navigation = useNavigation();
  const { buy } = useBuyReviewed(product);
  const { id, slug = String(id), name: title, is_in_stock } = product;

  function openProduct() {
    if (opensShopPage(product, type)) navigation.navigate('ProductDetailScreen', { title, slug });
    else navigation.navigate('DetailProductReviewScreen', { id, title });
  }

  return (
    <View style={[styles.block, isByExpert && styles.byExpert]}>
      <Pressable role="link" style={styles.product} onPress={openProduct}>
        <Image source={coverSource(product)} useLoader={useLoader} style={styles.cover} />
        <View style={styles.lines}>
          <Text type="brandLabel" numberOfLines={1}>
            {product.brand?.name?.toUpperCase()}
          </Text>
          <Text type="filterLabel" numberOfLines={1}>
            {title}
          </Text>
          <RatingStar
            isSingleStar
            starWidth={13}
            starHeight={13}
            rating={product.counter_review_rating ?? 0}
            count={product.counter_review_user}
            ratingText={styles.rating}
            ratingCountText={isFromProfile && styles.smallCount}
          />
        </View>
      </Pressable>
      {product.is_active_in_tavrine ? (
        <IconButton
          accessibilityLabel={t('ADD TO BAG')}
          iconSource={is_in_stock ? svgIcons.ADD_TO_BAG_ICON : svgIcons.INACTIVE_ADD_TO_BAG}
          width={24}
          height={24}
          disabled={!is_in_stock}
          onPress={buy}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(12),
    padding: CustomSpacing(8),
    borderWidth: 1,
    borderColor: Colors.NEUTRAL_300,
    borderRadius: CustomSpacing(4),
    backgroundColor: Colors.WHITE,
  },
  byExpert: { borderColor: Colors.FUSCHIA_60 },
  product: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(8) },
  cover: { width: CustomSpacing(56), height: CustomSpacing(56), borderRadius: CustomSpacing(4) },
  lines: { flex: 1, gap: CustomSpacing(2) },
  rating: { marginLeft: CustomSpacing(4), fontSize: FONT_SIZE.small, lineHeight: CustomSpacing(16) },
  smallCount: { fontSize: FONT_SIZE.xs },
});
