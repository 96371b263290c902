import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Bold, Icon, Text } from '@/components';
import { orderStyles } from '@/components/order/orderStyles';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { OrderShipping } from '@/types/order';
import { copyToClipboard } from '@/utils/clipboard';

export function CourierRow({ shipping: { carrier, code, delivery_type } }: { shipping: OrderShipping }) {
  const sideBySide = delivery_type === 'regular';

  return (
    <View style={[styles.facts, sideBySide && Layout.flexRow]}>
      <Text numberOfLines={1} style={[orderStyles.note, orderStyles.shrink]}>
        Courier : <Bold>{carrier?.[0]?.name?.toUpperCase()}</Bold>
      </Text>
      {sideBySide && <View style={styles.rule} />}
      <Pressable
        role="button"
        hitSlop={8}
        disabled={!code}
        style={styles.waybill}
        onPress={() => code && copyToClipboard(code)}
      >
        <Text numberOfLines={1} style={[orderStyles.note, orderStyles.shrink]}>
          No.Resi : <Bold>{code?.toUpperCase()}</Bold>
        </Text>
        <Icon xml={svgIcons.COPY_ICON} width={16} height={16} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  facts: { gap: CustomSpacing(8) },
  rule: { width: 1, backgroundColor: Colors.NEUTRAL_300 },
  waybill: { ...Layout.flexRowCenter, maxWidth: '60%', gap: CustomSpacing(4) },
});
