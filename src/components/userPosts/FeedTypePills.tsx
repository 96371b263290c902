import { observer } from 'mobx-react-lite';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { Colors, CustomSpacing, PAGE_MARGIN, touchSlop } from '@/theme';
import type { PostCount } from '@/types/newsfeed';
import { Text } from '../Text/Text';
import { FEED_TYPES, type FeedType, shownCountOf } from './feedTypes';

interface FeedTypePillsProps {
  /** The `id` of the selected pill. */
  value: number;
  onChangeFilter: (pill: FeedType & { count: number }) => void;
  /** Null while they are not known. */
  counts: readonly PostCount[] | null;
  /** The pills ignore presses. */
  isLoading?: boolean;
}

export const FeedTypePills = observer(({ value, onChangeFilter, counts, isLoading }: FeedTypePillsProps) => {
  return (
    <ScrollView
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {FEED_TYPES.map((type) => {
        const count = shownCountOf(counts, type.object_type);
        const isSelected = type.id === value;
        return (
          <Pressable
            key={`filter-tab-${type.id}`}
            role="tab"
            aria-selected={isSelected}
            disabled={isLoading}
            hitSlop={touchSlop(44, 32)}
            style={({ pressed }) => [styles.pill, isSelected && styles.selected, pressed && styles.pressed]}
            onPress={() => onChangeFilter({ ...type, count })}
          >
            <Text type="timeLabel" style={isSelected && styles.selectedLabel}>
              {counts ? `${type.title} (${count})` : type.title}
            </Text>
          </Pressable>
        );
      })}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  row: { gap: CustomSpacing(8), paddingHorizontal: PAGE_MARGIN, paddingVertical: CustomSpacing(12) },
  pill: {
    paddingHorizontal: CustomSpacing(14),
    paddingVertical: CustomSpacing(8),
    borderRadius: CustomSpacing(20),
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.CHARCOAL_300,
    backgroundColor: Colors.WHITE,
  },
  selected: { borderColor: Colors.FLAMINGO, backgroundColor: Colors.FLAMINGO },
  selectedLabel: { color: Colors.WHITE },
  pressed: { opacity: 0.8 },
});
