import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors, CustomSpacing, dimensions } from '@/theme';

interface PaginationDotProps {
  data: readonly unknown[];
  /** The offset of a list whose pages are as wide as the screen. Sizes need it off the native driver. */
  scrollX: Animated.Value;
  containerStyle?: StyleProp<ViewStyle>;
  activeColor?: string;
  inactiveColor?: string;
}

const LEAD = CustomSpacing(120);
const SIZES = [6, 10, 6].map(CustomSpacing);

export function PaginationDot({
  data,
  scrollX,
  containerStyle,
  activeColor = Colors.FLAMINGO,
  inactiveColor = Colors.NEUTRAL_300,
}: PaginationDotProps) {
  return (
    <View style={[styles.row, containerStyle]}>
      {[...data.keys()].map((page) => {
        // A dot lights up at once just before its page settles, then fades as the page is left.
        const start = page * dimensions.screenWidth - LEAD;
        const inputRange = [start, start, start + dimensions.screenWidth];
        const follow = (outputRange: number[] | string[]) =>
          scrollX.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
        const size = follow(SIZES);
        const backgroundColor = follow([inactiveColor, activeColor, inactiveColor]);
        return (
          <Animated.View key={page} style={[styles.dot, { width: size, height: size, backgroundColor }]} />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  dot: { marginHorizontal: 3, borderRadius: 20 },
});
