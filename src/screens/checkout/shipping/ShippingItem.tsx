import { Pressable, StyleSheet, View } from 'react-native';
import { RadioPin, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { ShippingOption } from '@/types/shipping';
import { formatPriceCurrency } from '@/utils/price';
import { displayName, stateOf } from './optionRules';
import { ShippingFee } from './ShippingFee';

interface ShippingItemProps {
  data: ShippingOption;
  isSelected: boolean;
  onSelect: (option: ShippingOption) => void;
  onPinPoint: () => void;
  onSeeProduct: (optionId: string) => void;
}

const timingOf = ({ type, expected_delivery_time, cut_off_time }: ShippingOption) =>
  type === 'regular'
    ? expected_delivery_time
    : t('DELIVERY_WILL_PROCESS').replace('12:00', cut_off_time || '12:00');

export function ShippingItem({ data, isSelected, onSelect, onPinPoint, onSeeProduct }: ShippingItemProps) {
  const state = stateOf(data);
  const name = displayName(data);

  if (state === 'refusesLines') {
    return (
      <View style={styles.row}>
        <View style={styles.greyMark} />
        <View style={styles.texts}>
          <Text type="textBaseBold" style={styles.grey}>
            {name}
          </Text>
          <Text
            type="textBaseSmall"
            style={styles.red}
          >{`${data.unavailable_products?.length} produk tidak tersedia untuk ${name}.`}</Text>
          <Pressable role="button" hitSlop={12} style={styles.link} onPress={() => onSeeProduct(data._id)}>
            <Text type="textBaseSmallBold" style={[styles.red, styles.underlined]}>
              Lihat produk
            </Text>
          </Pressable>
        </View>
      </View>
    );
  }

  const isBlocked = state === 'blocked';
  const isPriced = state === 'available' || state === 'closed';
  const isClosed = data.type !== 'regular' && data.is_active_in_time === false;

  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      disabled={isBlocked || isClosed}
      style={[styles.row, isSelected && styles.selected]}
      onPress={() => (state === 'needsPin' ? onPinPoint() : onSelect(data))}
    >
      {isBlocked ? <View style={styles.greyMark} /> : <RadioPin checked={isSelected} />}
      <View style={styles.texts}>
        <View style={styles.heading}>
          <Text type="textBaseBold" style={[Layout.flex, isBlocked && styles.grey]}>
            {name}
          </Text>
          {state === 'needsPin' && (
            <Text type="textBaseSmall" style={styles.grey}>
              {data.shipping_err}
            </Text>
          )}
          {isPriced && (
            <ShippingFee option={data}>
              <Text type="textBaseBold">{formatPriceCurrency(data.cost)}</Text>
            </ShippingFee>
          )}
        </View>
        {isPriced && (
          <Text type="textBaseSmall" style={styles.grey}>
            {timingOf(data)}
          </Text>
        )}
        {isBlocked && (
          <Text type="textBaseSmall" style={styles.red}>
            {data.shipping_err}
          </Text>
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: CustomSpacing(10),
    padding: CustomSpacing(12),
    borderWidth: 1,
    borderRadius: CustomSpacing(8),
    borderColor: Colors.NEUTRAL_300,
  },
  selected: { borderColor: Colors.FLAMINGO, backgroundColor: Colors.LAVENDER_BLUSH_8 },
  greyMark: {
    width: CustomSpacing(18),
    height: CustomSpacing(18),
    margin: CustomSpacing(2),
    borderWidth: 1,
    borderRadius: CustomSpacing(9),
    borderColor: Colors.GRAY_COOL,
    backgroundColor: Colors.GRAY_COOL_LIGHT,
  },
  texts: { flex: 1, gap: CustomSpacing(4), paddingTop: CustomSpacing(2) },
  heading: { ...Layout.flexRowCenter, gap: CustomSpacing(8) },
  link: { alignSelf: 'flex-start' },
  underlined: { textDecorationLine: 'underline' },
  grey: { color: Colors.CHARCOAL_400 },
  red: { color: Colors.BUTTON_RED },
});
