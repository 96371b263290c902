import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { orderStyles } from '@/components/order/orderStyles';

export const DetailRow = ({ label, children }: { label: string; children?: ReactNode }) => (
  <View style={orderStyles.ends}>
    <Text style={[orderStyles.paragraph, orderStyles.grey]}>{label}</Text>
    {typeof children === 'string' ? (
      <Text type="textBaseBold" style={[orderStyles.paragraph, styles.value]}>
        {children}
      </Text>
    ) : (
      children
    )}
  </View>
);

const styles = StyleSheet.create({
  value: { flex: 1, textAlign: 'right' },
});
