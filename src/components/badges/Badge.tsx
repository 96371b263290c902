import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Colors, CustomSpacing, theme } from '@/theme';
import { Text } from '../Text/Text';
import type { TextType } from '../Text/textTypes';

export interface BadgeProps {
  label?: string | null;
  /** Gives the label its face; size and colour are the badge's. */
  type?: TextType;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

export function Badge({ label, type, style, labelStyle }: BadgeProps) {
  return (
    <View style={[styles.pill, style]}>
      <Text type={type} style={[styles.label, labelStyle]}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'baseline',
    paddingHorizontal: CustomSpacing(8),
    paddingVertical: CustomSpacing(4),
    borderRadius: CustomSpacing(20),
    backgroundColor: Colors.NEUTRAL_100,
  },
  label: { fontSize: theme.fontSize.secondary, color: Colors.BLACK_NEUTRAL_900 },
});
