import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { Colors, CustomSpacing, dimensions, FONT_SIZE } from '@/theme';

const NARROW_SCREEN = 413;

/** A price, struck through where a `sale` price follows it. */
export function PriceLine({ price, sale, children }: PropsWithChildren<{ price?: string; sale?: string }>) {
  return (
    <View style={styles.line}>
      {sale ? <Text style={styles.struck}>{price}</Text> : null}
      <Text type="textBaseBold" style={[styles.amount, Boolean(sale) && styles.sale]}>
        {sale || price}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: CustomSpacing(8) },
  struck: { color: Colors.CHARCOAL_300, textDecorationLine: 'line-through' },
  amount: { fontSize: dimensions.screenWidth <= NARROW_SCREEN ? FONT_SIZE.regular : FONT_SIZE.medium },
  sale: { color: Colors.BUTTON_RED },
});
