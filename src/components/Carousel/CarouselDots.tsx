import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors, CustomSpacing } from '@/theme';

export interface DotLook {
  dotStyle?: StyleProp<ViewStyle>;
  /** The active dot grows both ways, to `pinkDotSize`, instead of only in width. */
  isPinkDotStyle?: boolean;
  pinkDotSize?: number;
  /** Already scaled. */
  dotSelectedWidth?: number;
}

export function CarouselDots({
  count,
  activeIndex,
  dotStyle,
  isPinkDotStyle,
  pinkDotSize = 8,
  dotSelectedWidth = CustomSpacing(20),
}: DotLook & { count: number; activeIndex: number }) {
  const side = CustomSpacing(pinkDotSize);
  const active = [
    styles.active,
    isPinkDotStyle ? { width: side, height: side } : { width: dotSelectedWidth },
  ];
  return [...Array(count).keys()].map((position) => (
    <View key={position} style={[styles.dot, dotStyle, position === activeIndex && active]} />
  ));
}

const styles = StyleSheet.create({
  dot: {
    width: CustomSpacing(6),
    height: CustomSpacing(6),
    marginRight: CustomSpacing(3),
    borderRadius: 20,
    backgroundColor: Colors.NEUTRAL_300,
  },
  active: { backgroundColor: Colors.FLAMINGO },
});
