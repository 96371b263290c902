import { BeautyProfileTagList, FilterSection } from '@/components';
import { t } from '@/i18n';
import type { BeautyTagGroup } from '@/types/beauty';
import { toggled } from '@/utils/lists';
import { capitalizeFirstLetter } from '@/utils/text';
import type { Concerns } from './concerns';
import type { FilterScreenModel } from './useFilterScreen';

interface ConcernSectionProps {
  screen: FilterScreenModel;
  groups: BeautyTagGroup[] | null;
  concerns: Concerns;
}

export function ConcernSection({ screen, groups, concerns: { key } }: ConcernSectionProps) {
  if (!key || !groups?.length) return null;
  const chosen = screen.state[key] ?? [];

  return (
    <FilterSection title="Beauty Profile">
      {groups.map(({ _id, name, subtags = [] }) => (
        <BeautyProfileTagList
          key={_id}
          heading={t(name)}
          data={subtags.map((tag) => ({ ...tag, name: capitalizeFirstLetter(tag.name) ?? '' }))}
          selectedTagList={chosen}
          onTagPressed={(id) => screen.edit({ [key]: toggled(chosen, id) })}
        />
      ))}
    </FilterSection>
  );
}
