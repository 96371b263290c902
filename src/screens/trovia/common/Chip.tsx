import { Pressable, StyleSheet } from 'react-native';
import { Text } from '@/components';
import { Colors, CustomSpacing, FONT_SIZE, touchSlop } from '@/theme';

interface ChipProps {
  label: string;
  isSelected: boolean;
  onPress: () => void;
}

export const Chip = ({ label, isSelected, onPress }: ChipProps) => (
  <Pressable
    role="radio"
    aria-checked={isSelected}
    hitSlop={touchSlop(44, 32)}
    style={[styles.chip, isSelected && styles.selected]}
    onPress={onPress}
  >
    <Text type="textBaseBold" style={[styles.label, isSelected && styles.selectedLabel]}>
      {label}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  chip: {
    justifyContent: 'center',
    height: CustomSpacing(32),
    paddingHorizontal: CustomSpacing(12),
    borderWidth: 1,
    borderRadius: CustomSpacing(16),
    borderColor: Colors.NEUTRAL_300,
    backgroundColor: Colors.WHITE,
  },
  selected: { borderColor: Colors.FLAMINGO_600, backgroundColor: Colors.FLAMINGO_600 },
  label: { fontSize: FONT_SIZE.fontSize13 },
  selectedLabel: { color: Colors.WHITE },
});
