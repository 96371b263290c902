import { StyleSheet, View } from 'react-native';
import { AddressLabel, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { AddressBody } from '@/types/address';
import { parseAddress } from '@/utils/postalAddress';
import { textLengthFormater } from '@/utils/text';

export const PinPointHeader = ({ data }: { data?: AddressBody }) => (
  <View style={styles.card}>
    <Text type="textBaseSmallBold">{t('FIND_PIN_POINT')}</Text>
    <View style={styles.row}>
      <AddressLabel label={textLengthFormater(data?.name, 6)} />
      <Text type="textBaseSmall" numberOfLines={1} style={Layout.flex}>
        {parseAddress(data)}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    top: CustomSpacing(12),
    left: CustomSpacing(16),
    right: CustomSpacing(16),
    gap: CustomSpacing(8),
    padding: CustomSpacing(12),
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.WHITE,
    boxShadow: `0 2px 8px ${Colors.BLACK_20}`,
  },
  row: { ...Layout.flexRowCenter, gap: CustomSpacing(8) },
});
