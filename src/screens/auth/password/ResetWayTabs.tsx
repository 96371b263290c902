import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, Layout } from '@/theme';

const WAYS = [
  { way: 'via-phone', icon: svgIcons.CALL_ICON, label: 'Via Phone Number' },
  { way: 'via-email', icon: svgIcons.EMAIL_ICON, label: 'Via Email' },
] as const;

export type ResetWay = (typeof WAYS)[number]['way'];

export const ResetWayTabs = ({ value, onChange }: { value: ResetWay; onChange: (way: ResetWay) => void }) => (
  <View role="tablist" style={Layout.flexRow}>
    {WAYS.map(({ way, icon, label }) => (
      <Pressable
        key={way}
        role="tab"
        aria-selected={way === value}
        onPress={() => onChange(way)}
        style={[styles.tab, way === value && styles.selected]}
      >
        <Icon xml={icon} fill={way === value ? Colors.BUTTON_RED : Colors.CHARCOAL_400} />
        <Text type={way === value ? 'textBaseBold' : 'default'} style={styles.label}>
          {t(label)}
        </Text>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  label: { flexShrink: 1 },
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: CustomSpacing(8),
    paddingTop: CustomSpacing(12),
    paddingBottom: CustomSpacing(11),
    borderBottomWidth: CustomSpacing(1),
    borderColor: Colors.NEUTRAL_300,
  },
  selected: {
    paddingBottom: CustomSpacing(8),
    borderBottomWidth: CustomSpacing(4),
    borderColor: Colors.BUTTON_RED,
  },
});
