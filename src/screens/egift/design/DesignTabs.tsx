import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, touchSlop } from '@/theme';

const TABS = [
  { label: 'Choose from Template', isCustom: false },
  { label: 'Upload Your Photo', isCustom: true },
] as const;

export const DesignTabs = ({
  isCustom,
  onChange,
}: {
  isCustom: boolean;
  onChange: (isCustom: boolean) => void;
}) => (
  <View role="tablist" style={styles.row}>
    {TABS.map((tab) => {
      const isActive = tab.isCustom === isCustom;
      return (
        <Pressable
          key={tab.label}
          role="tab"
          aria-selected={isActive}
          hitSlop={touchSlop(44, 32)}
          style={[styles.chip, isActive && styles.active]}
          onPress={() => !isActive && onChange(tab.isCustom)}
        >
          <Text type="textBaseSmall" style={isActive && styles.activeLabel}>
            {t(tab.label)}
          </Text>
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: CustomSpacing(8) },
  chip: {
    paddingHorizontal: CustomSpacing(14),
    paddingVertical: CustomSpacing(8),
    borderWidth: 1,
    borderRadius: CustomSpacing(20),
    borderColor: Colors.BLACK_NEUTRAL_900,
  },
  active: { borderColor: Colors.FLAMINGO, backgroundColor: Colors.FLAMINGO },
  activeLabel: { color: Colors.WHITE },
});
