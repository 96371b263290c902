import type { ComponentProps } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { FilterBarProductListProps } from '@/components';
import { Colors, CustomSpacing } from '@/theme';
import { BrandCategory } from '../lists/BrandCategory';
import { BarTint, SortBar, whileScrolling } from '../lists/SortBar';

interface BrandProductsFilterHeaderProps {
  pills: ComponentProps<typeof BrandCategory>;
  bar: FilterBarProductListProps;
  scrollY: Animated.Value;
}

/** What each of the three gaps loses. */
const SQUEEZE = CustomSpacing(3);

/** The category pills and the sort bar. They close up by sliding, as a new height would lay the grid out again. */
export function BrandProductsFilterHeader({ pills, bar, scrollY }: BrandProductsFilterHeaderProps) {
  const lifted = (gaps: number) => ({
    transform: [{ translateY: whileScrolling(scrollY, -gaps * SQUEEZE) }],
  });

  return (
    <View style={styles.frame}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, lifted(3)]}>
        <BarTint scrollY={scrollY} />
      </Animated.View>
      <Animated.View style={[styles.pills, lifted(1)]}>
        <BrandCategory {...pills} />
      </Animated.View>
      <Animated.View style={lifted(2)}>
        <SortBar {...bar} isHiderRating />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  backdrop: { backgroundColor: Colors.WHITE },
  pills: { paddingTop: CustomSpacing(8) },
});
