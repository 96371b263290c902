import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import { BRAND_TABS, type BrandTab } from './brandRules';

export const BrandScreenTabs = ({
  tab,
  handleTab,
}: {
  tab: BrandTab;
  handleTab: (tab: BrandTab) => void;
}) => (
  <View role="tablist" style={styles.bar}>
    {BRAND_TABS.map((key) => (
      <Pressable
        key={key}
        role="tab"
        aria-selected={key === tab}
        style={[styles.tab, key === tab && styles.shown]}
        onPress={() => handleTab(key)}
      >
        <Text
          type={key === tab ? 'textBaseBold' : 'default'}
          style={[styles.label, key === tab && styles.shownLabel]}
        >
          {t(key)}
        </Text>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  tab: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: CustomSpacing(12),
    borderBottomWidth: 2,
    borderBottomColor: Colors.NEUTRAL_300,
  },
  shown: { borderBottomColor: Colors.BUTTON_RED },
  label: { color: Colors.CHARCOAL_400, textTransform: 'capitalize' },
  shownLabel: { color: Colors.BLACK },
});
