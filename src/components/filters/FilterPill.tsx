import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Colors, CustomSpacing } from '@/theme';

interface FilterPillProps {
  label: string;
  isSelected?: boolean;
  borderColor?: string;
  onPress: () => void;
}

export const FilterPill = ({
  label,
  isSelected,
  borderColor = Colors.NEUTRAL_300,
  onPress,
  children,
}: PropsWithChildren<FilterPillProps>) => (
  <Pressable
    role={isSelected === undefined ? 'button' : 'checkbox'}
    aria-label={label}
    aria-checked={isSelected}
    style={[styles.pill, { borderColor }, isSelected && styles.selected]}
    onPress={onPress}
  >
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(4),
    paddingHorizontal: CustomSpacing(12),
    paddingVertical: CustomSpacing(7),
    borderWidth: 1,
    borderRadius: CustomSpacing(20),
    backgroundColor: Colors.WHITE,
  },
  selected: { borderColor: Colors.WHITE, backgroundColor: Colors.FLAMINGO },
});
