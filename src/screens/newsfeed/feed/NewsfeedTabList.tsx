import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import type { NewsfeedTab } from '@/stores/newsfeed/feed/queries';
import { Colors, CustomSpacing, PAGE_MARGIN, touchSlop } from '@/theme';

const TABS: { key: NewsfeedTab; title: string }[] = [
  { key: 'semua', title: 'Semua' },
  { key: 'review', title: 'Review' },
  { key: 'video', title: 'Video' },
  { key: 'artikel', title: 'Artikel' },
  { key: 'collection', title: 'Collection' },
];

interface NewsfeedTabListProps {
  selectedTab: NewsfeedTab;
  isLoading: boolean;
  updateSort: (tab: NewsfeedTab) => void;
}

export function NewsfeedTabList({ selectedTab, isLoading, updateSort }: NewsfeedTabListProps) {
  return (
    <View role="tablist">
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {TABS.map(({ key, title }) => (
          <Pressable
            key={key}
            role="tab"
            aria-selected={key === selectedTab}
            disabled={isLoading}
            hitSlop={touchSlop(44, 29)}
            style={[styles.pill, key === selectedTab && styles.chosen]}
            onPress={() => updateSort(key)}
          >
            <Text
              type="textBaseSmallBold"
              style={{ color: key === selectedTab ? Colors.WHITE : Colors.CHARCOAL_400 }}
            >
              {title}
            </Text>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: CustomSpacing(8), paddingHorizontal: PAGE_MARGIN, paddingVertical: CustomSpacing(12) },
  pill: {
    justifyContent: 'center',
    height: CustomSpacing(29),
    paddingHorizontal: CustomSpacing(13),
    borderWidth: 1,
    borderRadius: CustomSpacing(20),
    borderColor: Colors.NEUTRAL_300,
  },
  chosen: { borderColor: Colors.FLAMINGO, backgroundColor: Colors.FLAMINGO },
});
