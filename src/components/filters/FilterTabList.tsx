import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { svgIcons } from '@/assets';
import { useStores } from '@/stores/useStores';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';
import { Icon } from '../icons/Icon';
import { Text } from '../Text/Text';
import { FilterPill } from './FilterPill';

const TITLES = ['Filter', 'Review', 'Rating', 'Terbaru', 'A-Z'];

/** A bar of pills over a product list, every one of which opens the filter. No screen shows it today. */
export function FilterTabList({ openFilter }: { openFilter: () => void }) {
  const { reviewStore } = useStores();
  const [wasFiltered] = useState(() => reviewStore.categoryProducts.filterParamData !== null);

  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.bar}>
      {TITLES.map((title) => (
        <FilterPill key={title} label={title} onPress={openFilter}>
          {title === 'Filter' && (
            <Icon xml={wasFiltered ? svgIcons.PINK_CHECKMARK : svgIcons.FILTER_ICON} width={12} height={12} />
          )}
          <Text type="filterLabel">{title}</Text>
        </FilterPill>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center', gap: CustomSpacing(8), paddingHorizontal: PAGE_MARGIN },
});
