import { t } from '@/i18n';
import { Colors } from '@/theme';
import type { Category } from '@/types/category';
import { Pill, PillRow } from '../../Pill/Pill';
import { FilterSection } from './FilterSection';

interface FilterCategoryProps {
  data?: readonly Category[] | null;
  /** At most one id. */
  selectedCategory: readonly string[];
  onChange: (ids: string[]) => void;
}

const LOOK = { look: 'slim', selectedColor: Colors.VANILLA_ICE_1 } as const;

export const FilterCategory = ({ data, selectedCategory, onChange }: FilterCategoryProps) => (
  <FilterSection title={t('Categories')}>
    <PillRow wrap>
      <Pill
        {...LOOK}
        label="All Categories"
        selected={selectedCategory.length === 0}
        onPress={() => onChange([])}
      />
      {data?.map(({ _id, name }) => {
        const isChosen = selectedCategory.includes(_id);
        return (
          <Pill
            {...LOOK}
            key={_id}
            label={name}
            selected={isChosen}
            onPress={() => onChange(isChosen ? [] : [_id])}
          />
        );
      })}
    </PillRow>
  </FilterSection>
);
