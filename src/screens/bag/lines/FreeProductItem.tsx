import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { IconButton, ProductSummary, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';

interface FreeProductItemProps {
  image?: string;
  brandName?: string;
  name?: string;
  quantity?: number;
  /** Only a gift that the user picked can be deleted. */
  onDelete?: () => void;
}

export const FreeProductItem = ({ quantity = 0, onDelete, ...product }: FreeProductItemProps) => (
  <View role="listitem" aria-label={product.name} style={styles.item}>
    <ProductSummary {...product}>
      <View style={styles.row}>
        <Text type="textBaseBold" style={styles.free}>
          {onDelete ? 'FREE' : 'FREE!'}
        </Text>
        {onDelete && (
          <IconButton
            accessibilityLabel={t('Delete this product')}
            iconSource={svgIcons.DELETE_ICON}
            width={14}
            height={14}
            fill={Colors.CHARCOAL_400}
            onPress={onDelete}
          />
        )}
        {quantity > 0 && (
          <Text type="popoverLabel">
            {t(quantity > 1 ? '%s Pcs' : '%s Pc').replace('%s', String(quantity))}
          </Text>
        )}
      </View>
    </ProductSummary>
  </View>
);

const styles = StyleSheet.create({
  item: {
    marginLeft: CustomSpacing(40),
    padding: CustomSpacing(16),
    paddingLeft: CustomSpacing(4),
    borderTopWidth: 1,
    borderColor: Colors.NEUTRAL_200,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(8), marginTop: CustomSpacing(6) },
  free: { flex: 1, color: Colors.BUTTON_RED },
});
