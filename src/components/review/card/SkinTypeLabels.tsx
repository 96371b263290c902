import { ScrollView, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import type { Author } from '@/types/communityUser';
import { Badge } from '../../badges/Badge';
import { Icon } from '../../icons/Icon';
import { Popover } from '../../Popover/Popover';
import { Text } from '../../Text/Text';

const SHOWN = 3;

export function SkinTypeLabels({ labels = [] }: { labels: Author['skin_types'] }) {
  if (labels.length === 0) return null;
  const rest = labels.slice(SHOWN);

  return (
    <View style={styles.row}>
      {labels.slice(0, SHOWN).map(({ name }) => (
        <Badge key={name} label={t(name ?? '')} />
      ))}
      {rest.length > 0 && (
        <Popover
          label={t('More skin types')}
          anchor={
            <View style={styles.more}>
              <Icon xml={svgIcons.THREE_DOTS_ICON} width={14} height={14} />
            </View>
          }
        >
          {() => (
            <ScrollView style={styles.panel} contentContainerStyle={styles.lines}>
              {rest.map(({ name }) => (
                <Text key={name} type="textBaseSmall">
                  {t(name ?? '')}
                </Text>
              ))}
            </ScrollView>
          )}
        </Popover>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: CustomSpacing(4) },
  more: {
    paddingHorizontal: CustomSpacing(8),
    paddingVertical: CustomSpacing(4),
    borderRadius: CustomSpacing(20),
    backgroundColor: Colors.NEUTRAL_100,
  },
  panel: { maxHeight: CustomSpacing(200) },
  lines: { gap: CustomSpacing(8) },
});
