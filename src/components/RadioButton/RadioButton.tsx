import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { svgIcons } from '@/assets';
import { Colors, touchSlop } from '@/theme';
import { IconButton } from '../icons/IconButton';
import { Text } from '../Text/Text';

interface RadioButtonProps {
  /** Selected. */
  value?: boolean;
  label?: string;
  size?: number;
  disabled?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

export function RadioButton({
  value = false,
  label = '',
  size = 24,
  labelStyle,
  ...button
}: RadioButtonProps) {
  return (
    <IconButton
      {...button}
      role="radio"
      aria-checked={value}
      iconSource={value ? svgIcons.RADIO_ACTIVE_ICON : svgIcons.RADIO_INACTIVE_ICON}
      width={size}
      height={size}
      hitSlop={touchSlop(44, size)}
    >
      <Text style={[styles.label, !value && styles.unselected, labelStyle]}>{label}</Text>
    </IconButton>
  );
}

const styles = StyleSheet.create({
  label: { flexShrink: 1 },
  unselected: { color: Colors.BLACK_50 },
});
