import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Badge, Icon, ProductImageShowcase, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE, PAGE_MARGIN } from '@/theme';
import type { Product, ProductCombination } from '@/types/product';
import { customFormatDate } from '@/utils/dateUtils';
import { PageHeart } from '../common/PageHeart';
import { pictureBadges, showsOutOfStock } from './productFacts';

interface ShowcaseProps {
  product: Product;
  selected?: ProductCombination;
  openedAsSoldOut?: boolean;
}

export function ProductDetailImageShowcase({ product, selected, openedAsSoldOut }: ShowcaseProps) {
  const shown = selected ?? product.default_combination;
  if (!shown)
    return <ProductImageShowcase imageData={product.images ?? []} productFrame={product.frame_url} />;

  // The catalog may keep the mark only on the default variant's second record.
  const isListed = [shown, product.default_combination].some(
    (record) => record?._id === shown._id && record.is_wishlist,
  );
  const { isNew, sale } = pictureBadges(product, selected);
  const all = (shown.images?.length ? shown.images : product.images) ?? [];
  const pictures = [...all.filter(({ is_cover }) => is_cover), ...all.filter(({ is_cover }) => !is_cover)];
  const delivery = shown.preorder?.[0]?.delivery_date;

  return (
    <>
      <View>
        <ProductImageShowcase
          key={shown._id}
          imageData={pictures}
          productFrame={product.frame_url || selected?.frame_url}
        />
        <View style={styles.badges}>
          {isNew && (
            <Badge label="NEW" type="textBaseBold" style={styles.new} labelStyle={styles.badgeLabel} />
          )}
          {sale ? (
            <Badge label={sale} type="textBaseBold" style={styles.sale} labelStyle={styles.badgeLabel} />
          ) : null}
        </View>
        <View style={styles.heart}>
          <PageHeart product={product} combination={shown} isListed={isListed} />
        </View>
        {showsOutOfStock(product, selected, openedAsSoldOut) && (
          <View style={styles.band}>
            <Text type="modalHeading" style={styles.bandLabel}>
              {t('OUT OF STOCK')}
            </Text>
          </View>
        )}
      </View>
      {shown.is_pre_order && (
        <View style={styles.preorder}>
          <Icon xml={svgIcons.PREORDER_ICON} width={36} height={36} />
          <Text type="textBaseSmall" style={styles.preorderNote}>
            {t('PREORDER_NOTES').replace('%s', delivery ? customFormatDate(delivery, 'DD MMMM YYYY') : '')}
          </Text>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  badges: {
    position: 'absolute',
    top: CustomSpacing(16),
    left: PAGE_MARGIN,
    gap: CustomSpacing(8),
    pointerEvents: 'none',
  },
  new: { minWidth: CustomSpacing(44), backgroundColor: Colors.BLACK_NEUTRAL_900 },
  sale: { minWidth: CustomSpacing(44), backgroundColor: Colors.BUTTON_RED },
  badgeLabel: { fontSize: FONT_SIZE.fontSize11, color: Colors.WHITE, textAlign: 'center' },
  heart: { position: 'absolute', top: CustomSpacing(16), right: PAGE_MARGIN },
  band: {
    position: 'absolute',
    top: '40%',
    left: 2 * PAGE_MARGIN,
    right: 2 * PAGE_MARGIN,
    paddingVertical: CustomSpacing(12),
    backgroundColor: Colors.BLACK_50,
    pointerEvents: 'none',
  },
  bandLabel: { color: Colors.WHITE, textAlign: 'center' },
  preorder: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(12),
    paddingVertical: CustomSpacing(8),
    paddingHorizontal: PAGE_MARGIN,
    backgroundColor: Colors.ROSSIE_200,
  },
  preorderNote: { flex: 1, color: Colors.BUTTON_RED },
});
