import { Platform, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Colors, CustomSpacing, FONT_FAMILY } from '@/theme';
import { Text } from '../Text/Text';

interface CounterBadgeProps {
  count: number;
  backgroundStyle?: StyleProp<ViewStyle>;
  countTextStyle?: StyleProp<TextStyle>;
  /** Places the badge over its parent's top right corner. */
  isAbsoluteRight?: boolean;
  absoluteRightStyle?: StyleProp<ViewStyle>;
}

export function CounterBadge({
  count,
  backgroundStyle,
  countTextStyle,
  isAbsoluteRight,
  absoluteRightStyle,
}: CounterBadgeProps) {
  if (count === 0) return null;
  return (
    <View style={[styles.circle, backgroundStyle, isAbsoluteRight && [styles.corner, absoluteRightStyle]]}>
      <Text adjustsFontSizeToFit numberOfLines={1} style={[styles.count, countTextStyle]}>
        {count > 99 ? '99+' : count}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: CustomSpacing(18),
    height: CustomSpacing(18),
    borderRadius: CustomSpacing(20),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.BUTTON_RED,
  },
  corner: { position: 'absolute', top: CustomSpacing(-3), right: -2 },
  count: {
    color: Colors.WHITE,
    fontFamily: FONT_FAMILY.LATO_BOLD,
    fontSize: 8,
    textAlign: 'center',
    paddingBottom: Platform.OS === 'android' ? 2 : 0,
  },
});
