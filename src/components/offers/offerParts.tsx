import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconComponent } from '@/assets';
import { Colors, CustomSpacing, Layout } from '@/theme';
import { Icon } from '../icons/Icon';
import { Text } from '../Text/Text';

export const Label = ({ text }: { text: string }) => <Text type="brandLabel">{text.toUpperCase()}</Text>;

/** The tinted box around an offer's facts. */
export const Facts = ({ children }: { children: ReactNode }) => <View style={styles.facts}>{children}</View>;

export const Fact = ({ icon, label, value }: { icon: IconComponent; label: string; value: ReactNode }) => (
  <View style={styles.row}>
    <Icon xml={icon} fill={Colors.BUTTON_RED} />
    <View style={styles.fact}>
      <Text type="timeLabel">{label}</Text>
      {typeof value === 'string' ? <Text type="textBaseBold">{value}</Text> : value}
    </View>
  </View>
);

const styles = StyleSheet.create({
  facts: {
    gap: CustomSpacing(12),
    marginVertical: CustomSpacing(8),
    padding: CustomSpacing(12),
    borderRadius: 8,
    backgroundColor: Colors.LAVENDER_BLUSH_2,
  },
  row: { ...Layout.flexRowCenter, gap: CustomSpacing(12) },
  fact: { flex: 1, gap: CustomSpacing(2) },
});
