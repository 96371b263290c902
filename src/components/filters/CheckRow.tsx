/*
 * Draws a filter row with its label on the left and a tick box on the right, where the whole row
 * can be pressed. It keeps no state: the box changes when the caller passes a new `isChecked` in
 * answer to `onPress`.
 */
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { svgIcons } from '@/assets';
import { CustomSpacing, Layout } from '@/theme';
import { Icon } from '../icons/Icon';
import { Text } from '../Text/Text';

interface CheckRowProps {
  label: string;
  isChecked: boolean;
  boxSize: number;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

export const CheckRow = ({ label, isChecked, boxSize, style, onPress }: CheckRowProps) => (
  <Pressable role="checkbox" aria-checked={isChecked} style={[styles.row, style]} onPress={onPress}>
    <Text style={Layout.flex}>{label}</Text>
    <Icon
      xml={isChecked ? svgIcons.CHECKEDBOX_ICON : svgIcons.CHECKBOX_ICON}
      width={boxSize}
      height={boxSize}
    />
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(8),
    paddingVertical: CustomSpacing(12),
  },
});
