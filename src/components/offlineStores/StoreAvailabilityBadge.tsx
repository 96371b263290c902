import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { svgIcons } from '@/assets';
import { Colors, CustomSpacing } from '@/theme';
import { Icon } from '../icons/Icon';
import { Text } from '../Text/Text';

export const TYPE_STOCK_BADGE = {
  STORE_PICKUP: 'store_pickup',
  AVAILABLE: 'available',
  OUT_OF_STOCK: 'out_of_stock',
  LOW_IN_STOCK: 'low_in_stock',
} as const;

// The labels are English in both markets.
const BADGES = {
  store_pickup: { icon: svgIcons.STOCK_IN_STORE_BADGE, label: 'In Store Pickup' },
  available: { icon: svgIcons.AVAILABLE_STOCK_BADGE, label: 'Stocks Available' },
  out_of_stock: { icon: svgIcons.OUT_OF_STOCK_BADGE, label: 'Out of Stock' },
  low_in_stock: { icon: svgIcons.LOW_IN_STOCK_BADGE, label: 'Low in Stocks' },
} as const;

interface Props {
  type?: keyof typeof BADGES | null;
  style?: StyleProp<ViewStyle>;
  small?: boolean;
}

export function StoreAvailabilityBadge({ type, style, small = false }: Props) {
  const { icon, label } = BADGES[type ?? TYPE_STOCK_BADGE.AVAILABLE];
  const isPickup = type === TYPE_STOCK_BADGE.STORE_PICKUP;
  return (
    <View style={[styles.row, style]}>
      <Icon xml={icon} width={16} height={16} />
      <Text style={[isPickup ? styles.pickup : styles.stock, small && styles.small]}>{label}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(4), pointerEvents: 'none' },
  pickup: { color: Colors.DIM_GREY },
  stock: { color: Colors.GRAY },
  small: { fontSize: 12, lineHeight: 14.4 },
});
