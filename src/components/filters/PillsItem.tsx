import { Pressable, StyleSheet } from 'react-native';
import { svgIcons } from '@/assets';
import { toggleState } from '@/platform/toggleState';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import { capitalizeFirstLetterEachWord } from '@/utils/text';
import { Icon } from '../icons/Icon';
import { Text } from '../Text/Text';

interface PillsItemProps {
  label: string;
  isSelected?: boolean;
  /** Capitalised words in place of capitals. */
  isCapitalizeFirstLetter?: boolean;
  onPress: () => void;
}

export function PillsItem({ label, isSelected = false, isCapitalizeFirstLetter, onPress }: PillsItemProps) {
  return (
    <Pressable
      role="button"
      {...toggleState(isSelected)}
      style={[styles.pill, isSelected && styles.selected]}
      onPress={() => onPress()}
    >
      <Text style={[styles.label, isSelected && styles.selectedLabel]}>
        {isCapitalizeFirstLetter ? capitalizeFirstLetterEachWord(label.toLowerCase()) : label.toUpperCase()}
      </Text>
      {isSelected && <Icon xml={svgIcons.CLOSE_ICON} width={10} height={10} fill={Colors.WHITE} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(6),
    marginRight: CustomSpacing(8),
    paddingVertical: CustomSpacing(9),
    paddingHorizontal: CustomSpacing(12),
    borderWidth: 1,
    borderRadius: 40,
    borderColor: Colors.CHARCOAL_200,
  },
  selected: { borderColor: Colors.FLAMINGO, backgroundColor: Colors.FLAMINGO },
  label: { fontSize: FONT_SIZE.small, color: Colors.CHARCOAL_400 },
  selectedLabel: { color: Colors.WHITE },
});
