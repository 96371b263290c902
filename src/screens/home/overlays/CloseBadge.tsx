import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon } from '@/components';
import { Colors, CustomSpacing, Layout } from '@/theme';

interface CloseBadgeProps {
  label: string;
  /** In design units. */
  size: number;
  style: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** A white cross on a black disc, over the corner of a banner. */
export function CloseBadge({ label, size, style, onPress }: CloseBadgeProps) {
  const side = CustomSpacing(size);
  return (
    <Pressable
      role="button"
      aria-label={label}
      hitSlop={10}
      style={[styles.badge, { width: side, height: side, borderRadius: side / 2 }, style]}
      onPress={onPress}
    >
      <Icon xml={svgIcons.CLOSE_ICON} width={size / 2} height={size / 2} fill={Colors.WHITE} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  badge: {
    ...Layout.flexCenterMid,
    position: 'absolute',
    borderWidth: 1.5,
    borderColor: Colors.WHITE,
    backgroundColor: Colors.BLACK,
  },
});
