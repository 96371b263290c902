import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Colors, CustomSpacing } from '@/theme';
import { Icon } from '../icons/Icon';
import type { VoucherBadge } from './voucherBadge';

const ICONS = {
  buy_one_get_one: svgIcons.PLUS_ONE_ICON,
  free_shipping: svgIcons.FREE_SHIPPING_ICON,
  love_percentage: svgIcons.LOVE_PERCENT_ICON,
  gift: svgIcons.GIFT_ICON,
};

interface SpecialVoucherIconProps {
  discount_type: VoucherBadge;
  iconSize: number;
  iconContainerSize: number;
}

export function SpecialVoucherIcon({ discount_type, iconSize, iconContainerSize }: SpecialVoucherIconProps) {
  const side = CustomSpacing(iconContainerSize);
  return (
    <View style={[styles.ring, { width: side, height: side, borderRadius: side / 2 }]}>
      <Icon xml={ICONS[discount_type]} width={iconSize} height={iconSize} />
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.FLAMINGO_200,
    backgroundColor: Colors.WHITE,
  },
});
