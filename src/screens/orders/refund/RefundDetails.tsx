import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DashedLine, Text } from '@/components';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import { formatPriceCurrency } from '@/utils/price';

export interface RefundDetailsProps {
  accountHolderName: string;
  accountNumber: string;
  bankName?: string;
  amount: number;
  style?: StyleProp<ViewStyle>;
}

const Group = ({ label, values }: { label: string; values: (string | undefined)[] }) => (
  <View>
    <Text type="popoverLabel">{label}</Text>
    <Text style={styles.value}>{values.join('\n')}</Text>
  </View>
);

export const RefundDetails = ({
  accountHolderName,
  accountNumber,
  bankName,
  amount,
  style,
}: RefundDetailsProps) => (
  <View style={[styles.card, style]}>
    <Group label="Nama pemilik rekening" values={[accountHolderName]} />
    <DashedLine />
    <Group label="Nomor rekening dan bank" values={[accountNumber, bankName]} />
    <DashedLine />
    <Group label="Nominal dana yang dikembalikan" values={[formatPriceCurrency(amount)]} />
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: CustomSpacing(12),
    padding: CustomSpacing(16),
    borderRadius: CustomSpacing(4),
    backgroundColor: Colors.NEUTRAL_100,
  },
  value: { fontSize: FONT_SIZE.fontSize13, lineHeight: CustomSpacing(24), color: Colors.CHINESE_BLACK },
});
