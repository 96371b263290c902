import { StyleSheet, View } from 'react-native';
import { TagIcon, Text, TextLink } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, dimensions, Layout } from '@/theme';
import type { BeautyTagGroup } from '@/types/beauty';
import { isVietnam } from '@/utils/session';
import { nameFormat } from './tagChoice';

interface SavedTagsProps {
  title: string;
  isNew?: boolean;
  groups?: readonly BeautyTagGroup[];
  onEdit: () => void;
}

const Group = ({ group: { name, name_vn, subtags = [] } }: { group: BeautyTagGroup }) => (
  <View style={subtags.length === 1 ? styles.third : Layout.widthFull}>
    <Text type="textBaseBold" style={subtags.length > 1 ? styles.indented : styles.centred}>
      {(isVietnam() && name_vn) || nameFormat(name)}
    </Text>
    <View style={Layout.flexWrapTop}>
      {subtags.map((tag) => (
        <View key={tag._id} style={[styles.third, styles.tag]}>
          <TagIcon uri={tag.image} size={64} />
          <Text type="textBaseSmall" style={styles.centred}>
            {t(tag.name)}
          </Text>
        </View>
      ))}
    </View>
  </View>
);

export const SavedTags = ({ title, isNew, groups = [], onEdit }: SavedTagsProps) => (
  <View style={styles.section}>
    <View style={styles.header}>
      <Text role="heading" type="modalHeading">
        {title.toUpperCase()}
      </Text>
      {isNew && (
        <Text type="textBadge" style={styles.badge}>
          {t('NEW')}
        </Text>
      )}
      <TextLink role="link" type="textBaseBold" label={t('EDIT_TEXT')} style={styles.edit} onPress={onEdit} />
    </View>
    <View style={[Layout.flexWrapTop, styles.groups]}>
      {groups.map((group) => (
        <Group key={group.name} group={group} />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  section: { paddingBottom: CustomSpacing(24), backgroundColor: Colors.SNOW_LIGHT },
  header: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(8), padding: CustomSpacing(16) },
  badge: {
    overflow: 'hidden',
    paddingVertical: CustomSpacing(2),
    paddingHorizontal: CustomSpacing(6),
    borderRadius: CustomSpacing(4),
    backgroundColor: Colors.FLAMINGO,
  },
  edit: { marginLeft: 'auto' },
  groups: { rowGap: CustomSpacing(30) },
  third: { width: Math.floor(dimensions.screenWidth / 3) },
  tag: {
    alignItems: 'center',
    gap: CustomSpacing(8),
    paddingTop: CustomSpacing(12),
    paddingHorizontal: CustomSpacing(8),
  },
  indented: { marginLeft: CustomSpacing(15) },
  centred: { textAlign: 'center' },
});
