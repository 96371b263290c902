import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Pill, PillRow, SkeletonPlaceholderCustom } from '@/components';
import { t } from '@/i18n';
import { Colors } from '@/theme';
import type { Category } from '@/types/category';
import { BackPill } from './BackPill';

interface BrandCategoryProps {
  data: Category[] | null;
  loading: boolean;
  chosen: Category | null;
  handleUpdateCategory: (category: Category) => void;
  clearCategory: () => void;
}

/** The categories of a brand or an origin. A chosen one offers its children, and leads back to the top. */
export function BrandCategory({
  data,
  loading,
  chosen,
  handleUpdateCategory,
  clearCategory,
}: BrandCategoryProps) {
  const [isAllMarked, setAllMarked] = useState(false);
  if (loading) return <SkeletonPlaceholderCustom type="headerTab" />;
  if (!data?.length) return null;

  function pressAll() {
    setAllMarked(!isAllMarked);
    clearCategory();
  }

  function choose(category: Category) {
    setAllMarked(false);
    handleUpdateCategory(category);
  }

  return (
    <PillRow key={chosen?._id}>
      {chosen ? (
        <BackPill label={chosen.name} onPress={clearCategory} />
      ) : (
        <Pill
          label={t('all_filter_text')}
          selected={isAllMarked}
          style={!isAllMarked && styles.outline}
          onPress={pressAll}
        />
      )}
      {(chosen ? chosen.children : data)?.map((category) => (
        <Pill
          key={category._id}
          label={category.name}
          style={styles.outline}
          onPress={() => choose(category)}
        />
      ))}
    </PillRow>
  );
}

const styles = StyleSheet.create({
  outline: { borderColor: Colors.CHARCOAL_400 },
});
