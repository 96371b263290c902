import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import { Text } from '../Text/Text';

interface FieldLabelProps {
  label?: string;
  mandatory?: boolean;
  style?: StyleProp<TextStyle>;
}

export const FieldLabel = ({ label, mandatory, style }: FieldLabelProps) => (
  <Text style={[styles.label, style]}>
    {label}
    {mandatory && <Text style={[styles.label, style, styles.star]}>*</Text>}
  </Text>
);

export function FloatingLabel({
  isUp,
  isError,
  ...label
}: FieldLabelProps & { isUp: boolean; isError?: boolean }) {
  return (
    <Animated.View style={[styles.floating, motion.glide, { transform: [{ translateY: isUp ? -25 : 0 }] }]}>
      <FieldLabel {...label} style={isError && styles.error} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  label: { fontSize: FONT_SIZE.small, color: Colors.CHARCOAL_400 },
  star: { color: Colors.BUTTON_RED },
  error: { color: Colors.NOTIF_RED },
  floating: { position: 'absolute', left: 0, bottom: CustomSpacing(6), pointerEvents: 'none' },
});

const motion = css.create({
  glide: { transitionProperty: 'transform', transitionDuration: 200 },
});
