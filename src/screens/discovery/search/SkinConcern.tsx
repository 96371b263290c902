import { StyleSheet } from 'react-native';
import { Image, Pill, PillRow, SearchBlock } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import type { CatalogTag } from '@/types/category';
import { tagLabel } from '@/utils/tagLabel';

interface SkinConcernProps {
  data?: readonly CatalogTag[] | null;
  handleSkinConcernPress: (name: string) => void;
}

export function SkinConcern({ data, handleSkinConcernPress }: SkinConcernProps) {
  if (!data?.length) return null;
  return (
    <SearchBlock heading={t('Skin Concern')}>
      <PillRow>
        {data.map(({ _id, name, icon }) => (
          <Pill
            key={_id}
            label={tagLabel(name)}
            before={icon ? <Image source={{ uri: icon }} priority="high" style={styles.icon} /> : null}
            style={styles.pill}
            labelStyle={styles.label}
            onPress={() => handleSkinConcernPress(name)}
          />
        ))}
      </PillRow>
    </SearchBlock>
  );
}

const styles = StyleSheet.create({
  pill: { borderColor: Colors.LIGHT_RED_4 },
  icon: { width: CustomSpacing(15), height: CustomSpacing(15), marginRight: CustomSpacing(4) },
  label: { color: Colors.BLACK_NEUTRAL_900 },
});
