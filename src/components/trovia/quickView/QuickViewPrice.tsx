import { StyleSheet, View } from 'react-native';
import { Colors, CustomSpacing } from '@/theme';
import { Text } from '../../Text/Text';
import { Points } from '../Points';
import type { TroviaOffer } from '../troviaOffer';

export function QuickViewPrice({ point, price, priceAfterDiscount }: TroviaOffer) {
  const [low, high] = point.split(' - ');

  return (
    <>
      {low ? (
        <View style={styles.row}>
          <Points>{low}</Points>
          {high ? <Points>{`- ${high}`}</Points> : null}
        </View>
      ) : null}
      {low && priceAfterDiscount ? <Text type="timeLabel">Or buy for</Text> : null}
      {priceAfterDiscount ? (
        <View style={styles.row}>
          <Text type="textBaseBold">{priceAfterDiscount}</Text>
          <Text type="textBaseSmall" style={styles.struck}>
            {price}
          </Text>
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: CustomSpacing(6) },
  struck: { color: Colors.CHARCOAL_400, textDecorationLine: 'line-through' },
});
