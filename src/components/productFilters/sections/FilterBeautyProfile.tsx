import { type TextKey, t } from '@/i18n';
import type { CatalogTag } from '@/types/category';
import { toggled } from '@/utils/lists';
import { tagLabel } from '@/utils/tagLabel';
import { Pill, PillRow } from '../../Pill/Pill';
import { Text } from '../../Text/Text';
import { FilterSection, inset } from './FilterSection';

interface BeautyProfileTagListProps {
  heading: string;
  data: readonly CatalogTag[];
  selectedTagList: readonly string[];
  onTagPressed: (id: string) => void;
}

export const BeautyProfileTagList = ({
  heading,
  data,
  selectedTagList,
  onTagPressed,
}: BeautyProfileTagListProps) => (
  <>
    <Text type="textBaseMedium" style={inset}>
      {heading}
    </Text>
    <PillRow>
      {data.map(({ _id, name }) => (
        <Pill
          key={_id}
          label={tagLabel(name)}
          selected={selectedTagList.includes(_id)}
          onPress={() => onTagPressed(_id)}
        />
      ))}
    </PillRow>
  </>
);

// Skin and hair types share a level; only the Indonesian name tells them apart.
const GROUPS: [heading: TextKey, holds: (tag: CatalogTag) => boolean][] = [
  ['Jenis Kulit', ({ level_name, name }) => level_name === 'Skin/Hair Type' && /^kulit/i.test(name)],
  ['Kondisi Kulit', ({ level_name }) => level_name === 'Concern'],
];

interface FilterBeautyProfileProps {
  beautyProfileTags: readonly CatalogTag[] | null;
  chosen: readonly string[];
  onChange: (ids: string[]) => void;
}

export const FilterBeautyProfile = ({ beautyProfileTags, chosen, onChange }: FilterBeautyProfileProps) => (
  <FilterSection title={t('Beauty Profile')}>
    {GROUPS.map(([heading, holds]) => {
      const tags = beautyProfileTags?.filter(holds) ?? [];
      return (
        tags.length > 0 && (
          <BeautyProfileTagList
            key={heading}
            heading={t(heading)}
            data={tags}
            selectedTagList={chosen}
            onTagPressed={(id) => onChange(toggled(chosen, id))}
          />
        )
      );
    })}
  </FilterSection>
);
