import { StyleSheet } from 'react-native';
import { svgIcons } from '@/assets';
import { HStack, IconButton, Swatch, Text } from '@/components';
import { Colors, CustomSpacing } from '@/theme';

export interface FilterChipProps {
  label: string;
  /** It holds a choice. */
  isAccent: boolean;
  swatch?: string;
  maxLabelWidth?: number;
  onPress: () => void;
}

export const FilterChip = ({ label, isAccent, swatch, maxLabelWidth, onPress }: FilterChipProps) => (
  <IconButton
    reverse
    isOn={isAccent}
    iconSource={svgIcons.CHEVRON_DOWN_ICON}
    width={10}
    height={10}
    fill={isAccent ? Colors.WHITE : Colors.FLAMINGO}
    spacerSize={CustomSpacing(8)}
    hitSlop={4}
    containerStyle={[styles.chip, isAccent && styles.accent]}
    onPress={onPress}
  >
    <HStack alignment="center" gap={CustomSpacing(8)}>
      {swatch ? <Swatch value={swatch} size={18} /> : null}
      <Text
        type="filterLabel"
        numberOfLines={1}
        style={[{ maxWidth: maxLabelWidth }, isAccent && styles.accentLabel]}
      >
        {label}
      </Text>
    </HStack>
  </IconButton>
);

const styles = StyleSheet.create({
  chip: {
    height: CustomSpacing(30),
    justifyContent: 'center',
    paddingHorizontal: CustomSpacing(12),
    borderWidth: 1,
    borderColor: Colors.BLACK_NEUTRAL_900,
    borderRadius: CustomSpacing(15),
    backgroundColor: Colors.NEUTRAL_100,
  },
  accent: { borderColor: Colors.FLAMINGO, backgroundColor: Colors.FLAMINGO },
  accentLabel: { color: Colors.WHITE },
});
