import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pill, PillRow } from '@/components';
import { CustomSpacing } from '@/theme';
import type { Category } from '@/types/category';
import { findParent } from '@/utils/tree';
import { BackPill } from '../lists/BackPill';

interface ChipCategoryProps {
  tree: Category[];
  current: Category;
  handlePressFilter: (category: Category) => void;
}

/** The way up to the parent, then the children. */
export const ChipCategory = memo(function ChipCategory({
  tree,
  current,
  handlePressFilter,
}: ChipCategoryProps) {
  const parent = findParent(tree, current._id);
  return (
    <View style={styles.row}>
      <PillRow key={current._id}>
        {parent ? (
          <BackPill label={parent.name || 'All'} onPress={() => handlePressFilter(parent)} />
        ) : (
          <Pill selected disabled label="All" onPress={() => handlePressFilter(current)} />
        )}
        {current.children?.map((child) => (
          <Pill
            key={child._id}
            label={child.name || 'All'}
            disabled={!child.name}
            onPress={() => handlePressFilter(child)}
          />
        ))}
      </PillRow>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { paddingVertical: CustomSpacing(8) },
});
