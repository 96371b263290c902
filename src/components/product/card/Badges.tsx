import { StyleSheet, View } from 'react-native';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import type { Product } from '@/types/product';
import { Text } from '../../Text/Text';

interface BadgesProps {
  product: Product;
  hidesSale: boolean;
  isOutOfStock: boolean;
}

function saleLabel({ is_sale, discount_percentage: percentage }: Product) {
  if (!is_sale) return undefined;
  if (!percentage) return 'sale';
  return percentage > 0 ? `${percentage}%` : undefined;
}

function Badge({ label, backgroundColor }: { label: string; backgroundColor: string }) {
  return (
    <View style={[styles.badge, { backgroundColor }]}>
      <Text type="textBaseSmallBold" style={styles.label}>
        {label.toUpperCase()}
      </Text>
    </View>
  );
}

export function Badges({ product, hidesSale, isOutOfStock }: BadgesProps) {
  const sale = hidesSale ? undefined : saleLabel(product);
  return (
    <View style={[styles.stack, isOutOfStock && styles.faded]}>
      {sale ? <Badge label={sale} backgroundColor={Colors.BUTTON_RED} /> : null}
      {product.is_new ? <Badge label="new" backgroundColor={Colors.BLACK} /> : null}
      {product.is_pre_order ? <Badge label="po" backgroundColor={Colors.LIGHT_CORAL} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  stack: {
    position: 'absolute',
    top: CustomSpacing(4),
    left: 0,
    alignItems: 'flex-start',
    gap: CustomSpacing(2),
  },
  faded: { opacity: 0.5 },
  badge: {
    minWidth: CustomSpacing(32),
    paddingVertical: CustomSpacing(2),
    paddingHorizontal: CustomSpacing(4),
    borderTopRightRadius: CustomSpacing(4),
    borderBottomRightRadius: CustomSpacing(4),
  },
  label: { fontSize: FONT_SIZE.xs, color: Colors.WHITE, textAlign: 'center' },
});
