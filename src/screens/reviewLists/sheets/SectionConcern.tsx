import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { CheckRow, Icon, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { BeautyTag, BeautyTagGroup } from '@/types/beauty';

interface SectionConcernProps {
  group: BeautyTagGroup;
  tickedIds: string[];
  onToggle: (tag: BeautyTag) => void;
}

export function SectionConcern({ group, tickedIds, onToggle }: SectionConcernProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.section}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        style={[Layout.flexRowBetween, styles.header]}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Text type="textBaseBold">{t(group.name)}</Text>
        <Icon
          xml={isOpen ? svgIcons.CHEVRON_UP_ICON : svgIcons.CHEVRON_DOWN_ICON}
          width={14}
          height={14}
          fill={Colors.BUTTON_RED}
        />
      </Pressable>
      {isOpen &&
        group.subtags?.map((tag) => (
          <CheckRow
            key={tag._id}
            label={t(tag.name)}
            isChecked={tickedIds.includes(tag._id)}
            boxSize={14}
            style={styles.item}
            onPress={() => onToggle(tag)}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: CustomSpacing(4) },
  header: { padding: CustomSpacing(16), backgroundColor: Colors.NEUTRAL_100 },
  item: { paddingLeft: CustomSpacing(32), paddingRight: CustomSpacing(16) },
});
