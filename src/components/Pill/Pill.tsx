import type { PropsWithChildren, ReactNode } from 'react';
import {
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { toggleState } from '@/platform/toggleState';
import { Colors, CustomSpacing, FONT_SIZE, PAGE_MARGIN } from '@/theme';
import { Text } from '../Text/Text';

export interface PillProps {
  label?: string;
  accessibilityLabel?: string;
  before?: ReactNode;
  after?: ReactNode;
  /** "bar" is a pill of a sort bar, "slim" a category or a chosen value. */
  look?: 'bar' | 'slim';
  selected?: boolean;
  selectedColor?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  onPress: () => void;
}

export function Pill({
  label,
  before,
  after,
  look,
  selected,
  selectedColor = Colors.FLAMINGO,
  style,
  labelStyle,
  onPress,
  ...pressable
}: PillProps) {
  return (
    <Pressable
      hitSlop={ROOM}
      {...pressable}
      role="button"
      {...toggleState(selected)}
      style={[
        styles.pill,
        look && styles[look],
        selected && { borderColor: selectedColor, backgroundColor: selectedColor },
        style,
      ]}
      onPress={() => onPress()}
    >
      {before}
      {label ? (
        <Text
          type="timeLabel"
          style={[
            styles.label,
            look === 'bar' && styles.barLabel,
            selected && styles.selectedLabel,
            labelStyle,
          ]}
        >
          {label}
        </Text>
      ) : null}
      {after}
    </Pressable>
  );
}

interface PillRowProps extends Pick<ViewProps, 'role'> {
  wrap?: boolean;
}

/** Pills between the page's margins: in one row that scrolls, or wrapping onto further lines. */
export const PillRow = ({ wrap, role, children }: PropsWithChildren<PillRowProps>) =>
  wrap ? (
    <View role={role} style={[styles.row, styles.wrapping]}>
      {children}
    </View>
  ) : (
    <ScrollView
      horizontal
      role={role}
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.scroller}
      contentContainerStyle={[styles.row, styles.unclipped]}
    >
      {children}
    </ScrollView>
  );

const HALF_GAP = CustomSpacing(4);
const ROOM = { top: HALF_GAP, bottom: HALF_GAP };

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(4),
    paddingVertical: CustomSpacing(8),
    paddingHorizontal: CustomSpacing(12),
    borderWidth: 1,
    borderRadius: 20,
    borderColor: Colors.NEUTRAL_300,
    backgroundColor: Colors.WHITE,
  },
  bar: { borderColor: Colors.NEUTRAL_200 },
  slim: { paddingVertical: CustomSpacing(4), paddingHorizontal: CustomSpacing(8) },
  label: { fontSize: FONT_SIZE.fontSize13, lineHeight: CustomSpacing(16), color: Colors.CHARCOAL_400 },
  barLabel: { fontSize: FONT_SIZE.small },
  selectedLabel: { color: Colors.WHITE },
  // Room to touch, and a row that starts between two pixels would lose its pills' lower edge.
  scroller: { flexGrow: 0, flexShrink: 0, marginVertical: -HALF_GAP },
  row: { flexDirection: 'row', gap: CustomSpacing(8), paddingHorizontal: PAGE_MARGIN },
  unclipped: { paddingVertical: HALF_GAP },
  wrapping: { flexWrap: 'wrap' },
});
