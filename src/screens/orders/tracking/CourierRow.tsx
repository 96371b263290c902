import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Bold, Icon, Text } from '@/components';
import { orderStyles } from '@/components/order/orderStyles';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { OrderShipping } from '@/types/order';
import { copyToClipboard } from '@/utils/clipboard';

/** Of a regular delivery the two facts stand side by side, with a rule between them, where both fit whole. */
export function CourierRow({ shipping: { carrier, code, delivery_type } }: { shipping: OrderShipping }) {
  const sideBySide = delivery_type === 'regular';
  const fact = sideBySide && styles.ruled;

  return (
    <View style={styles.window}>
      <View style={[styles.facts, sideBySide && styles.sideBySide]}>
        <View style={fact}>
          <Text numberOfLines={1} style={orderStyles.note}>
            Courier : <Bold>{carrier?.[0]?.name?.toUpperCase()}</Bold>
          </Text>
        </View>
        <Pressable
          role="button"
          hitSlop={ROOM}
          disabled={!code}
          style={[styles.waybill, fact]}
          onPress={() => code && copyToClipboard(code)}
        >
          <Text numberOfLines={1} style={[orderStyles.note, orderStyles.shrink]}>
            No.Resi : <Bold>{code?.toUpperCase()}</Bold>
          </Text>
          <Icon xml={svgIcons.COPY_ICON} width={16} height={16} />
        </Pressable>
      </View>
    </View>
  );
}

const GAP = CustomSpacing(8);
const ROOM = CustomSpacing(12);

const styles = StyleSheet.create({
  // Cuts off the rule of each line's first fact, but nothing of the room to touch.
  window: { overflow: 'hidden', marginVertical: -ROOM, paddingVertical: ROOM },
  facts: { gap: GAP },
  sideBySide: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: -GAP - 1 },
  ruled: { maxWidth: '100%', paddingLeft: GAP, borderLeftWidth: 1, borderLeftColor: Colors.NEUTRAL_300 },
  waybill: { ...Layout.flexRowCenter, gap: CustomSpacing(4) },
});
