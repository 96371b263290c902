import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import type { BagItem } from '@/stores/shop/product/ProductSheets';
import { Colors, CustomSpacing, Layout } from '@/theme';
import { customFormatDate } from '@/utils/dateUtils';
import { coverOf } from '@/utils/products';
import { getCombinationAttributeValue } from '@/utils/variantTexts';
import { Image } from '../Image/Image';
import { Icon } from '../icons/Icon';
import { Text } from '../Text/Text';

export function AddedItem({ brand, name, combination, images, preorder }: BagItem) {
  const variant = getCombinationAttributeValue(combination?.attributes, {
    keyLabels: true,
    joiner: ' - ',
    hideValues: true,
  }).text;
  const deliveryDate = preorder?.[0]?.delivery_date;

  return (
    <>
      <View style={styles.card}>
        <Image
          source={{ uri: (coverOf(combination?.images) ?? coverOf(images))?.url }}
          style={styles.picture}
        />
        <View style={styles.texts}>
          <Text type="brandLabel">{brand?.toUpperCase()}</Text>
          <Text numberOfLines={1}>{name}</Text>
          {variant ? (
            <Text type="textBaseSmall" style={styles.variant}>
              {variant}
            </Text>
          ) : null}
        </View>
      </View>
      {deliveryDate ? (
        <View style={styles.pill}>
          <Icon xml={svgIcons.PREORDER_ICON} width={16} height={16} />
          <Text type="textBaseSmall" style={Layout.flex}>
            {t('Produk pre-order dikirim pada tanggal %s').replace(
              '%s',
              customFormatDate(deliveryDate, 'DD MMM YYYY'),
            )}
          </Text>
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(12),
    padding: CustomSpacing(8),
    borderWidth: 1,
    borderRadius: CustomSpacing(8),
    borderColor: Colors.NEUTRAL_300,
  },
  picture: { width: CustomSpacing(102), height: CustomSpacing(97) },
  texts: { flex: 1, gap: CustomSpacing(4) },
  variant: { color: Colors.CHARCOAL_400, textTransform: 'capitalize' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(8),
    marginTop: CustomSpacing(12),
    paddingVertical: CustomSpacing(8),
    paddingHorizontal: CustomSpacing(12),
    borderRadius: CustomSpacing(20),
    backgroundColor: Colors.PINK_LAVENDER_BLUSH,
  },
});
