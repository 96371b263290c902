import type { ReactElement } from 'react';
import { FlatList, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';

interface RailProps<Item> {
  items: readonly Item[] | null | undefined;
  renderItem: (item: Item) => ReactElement | null;
  /** Between the items, in design units. */
  gap?: number;
  snapToInterval?: number;
  style?: StyleProp<ViewStyle>;
}

/** A sideways row of cards that starts and ends on the page's margin. */
export function Rail<Item>({ items, renderItem, gap = 12, snapToInterval, style }: RailProps<Item>) {
  return (
    <FlatList
      horizontal
      bounces={false}
      data={items}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => renderItem(item)}
      showsHorizontalScrollIndicator={false}
      snapToInterval={snapToInterval}
      decelerationRate={snapToInterval ? 'fast' : 'normal'}
      style={styles.rail}
      contentContainerStyle={[styles.row, { gap: CustomSpacing(gap) }, style]}
    />
  );
}

const styles = StyleSheet.create({
  rail: { flexGrow: 0 },
  row: { paddingHorizontal: PAGE_MARGIN },
});
