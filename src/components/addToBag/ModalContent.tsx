import { Pressable, StyleSheet, View } from 'react-native';
import { images, svgIcons } from '@/assets';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import type { TroviaCombination, TroviaProduct } from '@/types/trovia';
import { coverOf } from '@/utils/products';
import { isVietnam } from '@/utils/session';
import { getCombinationAttributeValue } from '@/utils/variantTexts';
import { PointIcon } from '../checkout/PointIcon';
import { Image } from '../Image/Image';
import { Icon } from '../icons/Icon';
import { Swatch } from '../Swatch/Swatch';
import { Text } from '../Text/Text';
import { combinationPrice, rangePrice, type VariantPrice } from './variantPrice';

interface ModalContentProps {
  data: TroviaProduct;
  tapped?: TroviaCombination;
  isFeaturedProduct?: boolean;
  onSelectCombination: (combination: TroviaCombination) => void;
}

const ROW_TEXT = { keyLabels: true, joiner: ' - ', reversedKeys: true, hideValues: true };

function Price({ base, isPoints, after, discount }: VariantPrice) {
  return (
    <>
      <View style={styles.price}>
        <Text type="textBaseBold" style={isPoints ? styles.accent : Boolean(after) && styles.struck}>
          {base}
        </Text>
        {isPoints && <PointIcon size={16} />}
      </View>
      <View style={styles.price}>
        {after ? (
          <Text type="textBaseBold" style={styles.accent}>
            {after}
          </Text>
        ) : null}
        {discount ? (
          <Text type="textBaseSmallBold" style={styles.discount}>
            {discount}
          </Text>
        ) : null}
      </View>
    </>
  );
}

/** One step of the variant sheet: the product, and a row for each of its variants. */
export function ModalContent({ data, tapped, isFeaturedProduct, onSelectCombination }: ModalContentProps) {
  const soldOut = isFeaturedProduct && isVietnam() ? 'is_out_of_stock_tavrine_vn' : 'is_out_of_stock_tavrine';

  return (
    <>
      <View style={styles.product}>
        <Image
          source={{ uri: (coverOf(tapped?.images) ?? coverOf(data.images))?.url }}
          style={styles.picture}
        />
        {data.brand?.name ? <Text type="brandLabel">{data.brand.name.toUpperCase()}</Text> : null}
        <Text style={styles.name}>{data.name}</Text>
        <Price {...(tapped ? combinationPrice(tapped) : rangePrice(data))} />
      </View>
      <View role="radiogroup">
        {data.combinations?.map((combination) => {
          const isUnavailable = Boolean(combination[soldOut]) || combination.is_active_in_tavrine === false;
          const isOn = combination._id === tapped?._id;
          const { text, value } = getCombinationAttributeValue(combination.attributes, ROW_TEXT);
          return (
            <Pressable
              key={combination._id}
              role="radio"
              aria-checked={isOn}
              disabled={isUnavailable}
              style={styles.row}
              onPress={() => onSelectCombination(combination)}
            >
              <Icon
                xml={isOn ? svgIcons.RADIO_ACTIVE_ICON : svgIcons.RADIO_INACTIVE_ICON}
                style={isUnavailable && styles.faded}
              />
              {text.includes('shade') && (
                <Swatch value={value} size={28} cross={isUnavailable && images.SHADE_DISABLED} />
              )}
              <Text style={[Layout.flex, styles.rowText, isUnavailable && styles.unavailable]}>
                {text.replace(':', '-')}
              </Text>
            </Pressable>
          );
        })}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  product: { alignItems: 'center', gap: CustomSpacing(4), padding: CustomSpacing(16) },
  picture: { width: CustomSpacing(100), height: CustomSpacing(100), marginBottom: CustomSpacing(8) },
  name: { textAlign: 'center' },
  price: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(6), minHeight: CustomSpacing(20) },
  accent: { color: Colors.FLAMINGO_600 },
  struck: { color: Colors.CHARCOAL_400, textDecorationLine: 'line-through' },
  discount: {
    color: Colors.FLAMINGO_700,
    paddingHorizontal: CustomSpacing(6),
    paddingVertical: CustomSpacing(2),
    borderRadius: CustomSpacing(4),
    backgroundColor: Colors.PINK_PIGGY,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(12),
    minHeight: CustomSpacing(52),
    marginHorizontal: PAGE_MARGIN,
    borderTopWidth: 1,
    borderColor: Colors.NEUTRAL_200,
  },
  rowText: { textTransform: 'capitalize' },
  unavailable: { color: Colors.CHARCOAL_300 },
  faded: { opacity: 0.4 },
});
