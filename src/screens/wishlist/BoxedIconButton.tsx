import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon, type IconProps } from '@/components';
import { Colors, CustomSpacing, Layout, touchSlop } from '@/theme';

interface BoxedIconButtonProps {
  label: string;
  icon: IconProps['xml'];
  style: StyleProp<ViewStyle>;
  onPress: () => void;
}

export const BoxedIconButton = ({ label, icon, style, onPress }: BoxedIconButtonProps) => (
  <Pressable
    role="button"
    accessibilityLabel={label}
    hitSlop={touchSlop(36, 28, 8)}
    style={[styles.box, style]}
    onPress={onPress}
  >
    <Icon xml={icon} width={18} height={18} fill={Colors.BLACK_NEUTRAL_900} />
  </Pressable>
);

const styles = StyleSheet.create({
  box: {
    ...Layout.flexCenterMid,
    borderWidth: 1,
    borderRadius: CustomSpacing(4),
    borderColor: Colors.BLACK_NEUTRAL_900,
  },
});
