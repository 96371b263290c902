import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors, CustomSpacing, Layout } from '@/theme';
import { formatPriceCurrency } from '@/utils/price';
import { Text } from '../Text/Text';

/** One row of a bill: its label, then the amount at the right. */
export const PriceLine = ({ label, children }: PropsWithChildren<{ label: ReactNode }>) => (
  <View style={styles.line}>
    {typeof label === 'string' ? <Text style={Layout.flex}>{label}</Text> : label}
    {children}
  </View>
);

export const Discount = ({ amount }: { amount?: number }) => (
  <Text style={styles.red}>{`-${formatPriceCurrency(amount)}`}</Text>
);

const styles = StyleSheet.create({
  line: { ...Layout.flexRowCenter, gap: CustomSpacing(4) },
  red: { color: Colors.BUTTON_RED },
});
