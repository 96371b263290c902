import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE, Layout } from '@/theme';
import { isVietnam } from '@/utils/session';

const DOT_COLORS = new Map<string, string>([
  ['refund', Colors.AMARANTH_PURPLE_DARK],
  ['delivered', Colors.PANTONE],
  ['refunded', Colors.PANTONE],
  ['cancelled', Colors.CHARCOAL_400],
  ['expired', Colors.CHARCOAL_400],
  ['order_in_progress', Colors.COTTON_CANDY],
  ['payment_accepted', Colors.COTTON_CANDY],
  ['waiting_e_gift_card_delivery', Colors.COTTON_CANDY],
  ['waiting_payment', Colors.LIGHT_TANGELO],
  ['payment_verification', Colors.LIGHT_TANGELO],
]);

const dotColor = (label: string) =>
  DOT_COLORS.get(label.toLowerCase().replace(/\s+/g, '_')) ?? Colors.PINK_VANILLA_ICE;

const titled = (label: string) =>
  label.replaceAll('_', ' ').replace(/\b\w/g, (letter) => letter.toUpperCase());

export function OrderStatus({ label }: { label?: string | null }) {
  if (!label) return null;

  return (
    <View style={styles.pill}>
      <Icon xml={svgIcons.SINGLE_DOT} fill={dotColor(label)} width={8} height={8} />
      <Text style={styles.label}>{isVietnam() ? t(label) : titled(label)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    ...Layout.flexRowCenter,
    flexShrink: 1,
    gap: CustomSpacing(8),
    paddingVertical: CustomSpacing(4),
    paddingHorizontal: CustomSpacing(10),
    borderRadius: CustomSpacing(16),
    backgroundColor: Colors.NEUTRAL_100,
  },
  label: { flexShrink: 1, fontSize: FONT_SIZE.fontSize11, fontWeight: '500' },
});
