import { StyleSheet, View } from 'react-native';
import { PointIcon, Text } from '@/components';
import { Colors, CustomSpacing } from '@/theme';
import type { CartItem } from '@/types/cart';
import { formatPriceCurrency } from '@/utils/price';
import { discountText } from './lineRules';

const Price = ({ amount }: { amount?: number }) => (
  <Text type="textBaseBold">{formatPriceCurrency(amount)}</Text>
);

export function LinePrice({ line, isBeautyTrovia }: { line: CartItem; isBeautyTrovia: boolean }) {
  const { combination } = line.detail;
  if (!combination) return null;
  const { price, price_after_discount = price } = combination;

  if (isBeautyTrovia && line.buy_option === 'point') {
    return (
      <View style={styles.row}>
        <Text type="textBaseBold" style={styles.red}>
          {combination.value_point}
        </Text>
        <PointIcon size={14} />
      </View>
    );
  }
  if (isBeautyTrovia) return <Price amount={combination.value_amount} />;
  if (line.is_special_price) return <Price amount={price_after_discount} />;

  const discount = discountText(combination);
  return (
    <>
      {price === price_after_discount ? (
        <Price amount={price} />
      ) : (
        <View style={styles.row}>
          <Text style={styles.struck}>{formatPriceCurrency(price)}</Text>
          <Text type="textBaseBold" style={styles.red}>
            {formatPriceCurrency(price_after_discount)}
          </Text>
        </View>
      )}
      {discount ? (
        <Text type="textBaseSmall" style={styles.red}>
          {discount}
        </Text>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: CustomSpacing(7) },
  red: { color: Colors.BUTTON_RED },
  struck: { color: Colors.CHARCOAL_400, textDecorationLine: 'line-through' },
});
