import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { NEWEST_FIRST } from '@/stores/newsfeed/comments/Comments';
import { Colors, CustomSpacing, FONT_FAMILY, Layout, touchSlop } from '@/theme';

const SORTS = [
  { title: 'Newest', sortKey: NEWEST_FIRST },
  { title: 'Oldest', sortKey: 'created_at' },
  { title: 'Most Helpful', sortKey: '-total_likes' },
  { title: 'Popular', sortKey: '-total_likes, -total_replies' },
];

interface FilterCommentsProps {
  sort: string;
  isLoading: boolean;
  updateSort: (sortKey: string) => void;
}

export function FilterComments({ sort, isLoading, updateSort }: FilterCommentsProps) {
  return (
    <View role="radiogroup" style={styles.row}>
      {SORTS.map(({ title, sortKey }, index) => (
        <View key={sortKey} style={Layout.flexRowCenter}>
          {index > 0 && <View style={styles.dot} />}
          <Pressable
            role="radio"
            aria-checked={sortKey === sort}
            disabled={isLoading}
            hitSlop={touchSlop(28, 16, 18)}
            onPress={() => updateSort(sortKey)}
          >
            <Text type="filterLabel" style={[styles.chip, sortKey === sort && styles.chosen]}>
              {title}
            </Text>
          </Pressable>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    padding: CustomSpacing(16),
    borderBottomWidth: 1,
    borderColor: Colors.NEUTRAL_100,
  },
  dot: {
    width: 2,
    height: 2,
    marginHorizontal: CustomSpacing(8),
    borderRadius: 1,
    backgroundColor: Colors.CHARCOAL_400,
  },
  chip: { fontSize: CustomSpacing(13), color: Colors.CHARCOAL_400 },
  chosen: { fontFamily: FONT_FAMILY.LATO_BOLD, color: Colors.BUTTON_RED },
});
