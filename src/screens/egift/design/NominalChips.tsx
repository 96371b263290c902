import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '@/components';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import { formatPriceCurrency } from '@/utils/price';
import type { EGiftNominal } from './nominals';

interface NominalChipsProps {
  nominals: EGiftNominal[];
  selectedId?: string;
  disabled: boolean;
  onSelect: (id: string) => void;
}

export function NominalChips({ nominals, selectedId, disabled, onSelect }: NominalChipsProps) {
  function ink(isAccented: boolean) {
    if (disabled) return Colors.CHARCOAL_200;
    return isAccented ? Colors.FLAMINGO_600 : Colors.BLACK_NEUTRAL_900;
  }

  return (
    <View role="radiogroup" style={styles.chips}>
      {nominals.map(({ id, price, afterDiscount, isDiscount }) => (
        <Pressable
          key={id}
          role="radio"
          aria-checked={id === selectedId}
          disabled={disabled}
          style={[styles.chip, { borderColor: ink(id === selectedId) }]}
          onPress={() => onSelect(id)}
        >
          {isDiscount && <Text style={styles.listPrice}>{formatPriceCurrency(price)}</Text>}
          <Text type="textBaseSmallBold" style={{ color: ink(id === selectedId || isDiscount) }}>
            {formatPriceCurrency(afterDiscount)}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: CustomSpacing(12) },
  chip: {
    width: CustomSpacing(101),
    height: CustomSpacing(32),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: CustomSpacing(4),
  },
  listPrice: { fontSize: FONT_SIZE.xs, color: Colors.NEUTRAL_400, textDecorationLine: 'line-through' },
});
