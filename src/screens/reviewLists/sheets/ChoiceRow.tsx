import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, Swatch, Text } from '@/components';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';

export interface ChoiceRowProps {
  label: string;
  /** Drawn in place of the label, which then only names the row. */
  picture?: ReactNode;
  swatch?: string;
  isChosen: boolean;
  isBold?: boolean;
  onPress: () => void;
}

export const ChoiceRow = ({
  label,
  picture,
  swatch,
  isChosen,
  isBold = isChosen,
  onPress,
}: ChoiceRowProps) => (
  <Pressable role="radio" aria-label={label} aria-checked={isChosen} style={styles.row} onPress={onPress}>
    {swatch ? <Swatch value={swatch} size={18} /> : null}
    <View style={Layout.flex}>{picture ?? <Text type={isBold ? 'userTitle' : 'default'}>{label}</Text>}</View>
    {isChosen && (
      <View style={styles.badge}>
        <Icon xml={svgIcons.WHITE_CHECK_MARK} width={14} height={14} />
      </View>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    minHeight: CustomSpacing(48),
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(8),
    paddingHorizontal: PAGE_MARGIN,
  },
  badge: { padding: CustomSpacing(3), borderRadius: CustomSpacing(10), backgroundColor: Colors.FLAMINGO },
});
