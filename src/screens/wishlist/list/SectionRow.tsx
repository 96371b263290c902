import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { Selection } from './useSelection';

interface SectionRowProps {
  name: string;
  count?: number;
  selection: Selection;
}

const Action = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable role="button" hitSlop={12} onPress={onPress}>
    <Text type="textBaseSmallBold" style={styles.action}>
      {label}
    </Text>
  </Pressable>
);

export function SectionRow({ name, count, selection }: SectionRowProps) {
  return (
    <View style={styles.row}>
      <Text role="heading" type="textBaseBold" numberOfLines={1} style={Layout.flex}>
        {`${name || t('ALL_PRODUCTS')}${count === undefined ? '' : ` (${count})`}`}
      </Text>
      {selection.isOn ? (
        <>
          {selection.isAll ? (
            <Action label={t('DESELECT_ALL')} onPress={selection.begin} />
          ) : (
            <Action label={t('SELECT_ALL')} onPress={selection.selectAll} />
          )}
          <View style={styles.upright} />
          <Action label={t('CANCEL')} onPress={selection.end} />
        </>
      ) : (
        <Action label={t('SELECT_PRODUCT')} onPress={selection.begin} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    ...Layout.flexRowCenter,
    gap: CustomSpacing(12),
    padding: CustomSpacing(16),
    borderBottomWidth: 1,
    borderColor: Colors.NEUTRAL_200,
  },
  action: { color: Colors.BUTTON_RED },
  upright: { width: 1, height: CustomSpacing(14), backgroundColor: Colors.NEUTRAL_400 },
});
