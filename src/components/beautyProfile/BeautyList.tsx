import { Pressable, StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE, touchSlop } from '@/theme';
import type { BeautyTag, BeautyTagGroup } from '@/types/beauty';
import { uniqueBy } from '@/utils/lists';
import { Text } from '../Text/Text';
import { TagIcon } from './TagIcon';

export const tagsOf = (groups?: readonly BeautyTagGroup[] | null) =>
  groups?.flatMap(({ subtags }) => subtags ?? []) ?? [];

const BeautyItem = ({ data }: { data: BeautyTag }) => (
  <View style={styles.chip}>
    <TagIcon uri={data.image} size={16} />
    <Text type="textBaseSemiBold" style={styles.name}>
      {t(data.name)}
    </Text>
  </View>
);

/** Tags as wrapping chips; with `onSeeMore`, a last chip that leads to the others. */
export const BeautyList = ({ tags, onSeeMore }: { tags: BeautyTag[]; onSeeMore?: () => void }) => (
  <View style={styles.list}>
    {uniqueBy(tags, ({ _id }) => _id).map((tag) => (
      <BeautyItem key={tag._id} data={tag} />
    ))}
    {onSeeMore && (
      <Pressable role="button" hitSlop={touchSlop(44, 22)} style={styles.chip} onPress={onSeeMore}>
        <Text type="textBaseBold" style={[styles.name, styles.more]}>
          {t('See More')}
        </Text>
      </Pressable>
    )}
  </View>
);

const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap', gap: CustomSpacing(8) },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(8),
    paddingVertical: CustomSpacing(4),
    paddingHorizontal: CustomSpacing(8),
    borderRadius: 40,
    backgroundColor: Colors.PINK_LAVENDER_BLUSH,
  },
  name: { fontSize: FONT_SIZE.fontSize11 },
  more: { color: Colors.BUTTON_RED },
});
