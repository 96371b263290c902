import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { ShippingOption } from '@/types/shipping';
import { formatPriceCurrency } from '@/utils/price';

/** The cost given as `children`, after the struck-through fee where the two differ. */
export function ShippingFee({ option, children }: PropsWithChildren<{ option?: ShippingOption }>) {
  const fee = option?.actual_shipping_fee ?? 0;

  return (
    <View style={styles.fee}>
      {fee !== (option?.cost ?? 0) && (
        <Text type="textBaseSmall" style={styles.struck}>
          {formatPriceCurrency(fee)}
        </Text>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  fee: { ...Layout.flexRowCenter, gap: CustomSpacing(6) },
  struck: { color: Colors.BUTTON_RED, textDecorationLine: 'line-through' },
});
