import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { FilterBarProductList } from '@/components';
import type { FilterBarProductListProps } from '@/components/productFilters/bar/FilterBarProductList';
import { Colors, CustomSpacing } from '@/theme';

export const TINT_DISTANCE = 200;

interface SortBarProps extends FilterBarProductListProps {
  above?: ReactNode;
  /** The list's offset; the bar takes on a tint and a shadow as it grows. */
  scrollY?: Animated.Value;
}

export function SortBar({ above, scrollY, ...bar }: SortBarProps) {
  const opacity = scrollY?.interpolate({
    inputRange: [0, TINT_DISTANCE],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  return (
    <View style={styles.frame}>
      {opacity && <Animated.View style={[StyleSheet.absoluteFill, styles.tint, { opacity }]} />}
      {above}
      <FilterBarProductList useGreyLabel style={styles.bar} {...bar} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { gap: CustomSpacing(8), paddingTop: CustomSpacing(8) },
  tint: { backgroundColor: Colors.ROSIE_100, boxShadow: `0 1px 3px ${Colors.BLACK_20}` },
  bar: { backgroundColor: 'transparent' },
});
