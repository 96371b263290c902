import { Pressable, StyleSheet, View } from 'react-native';
import { images, svgIcons } from '@/assets';
import { Icon, Swatch, Text } from '@/components';
import { Colors, CustomSpacing } from '@/theme';
import type { VariantChoice } from '@/types/product';

interface AttributeItemProps {
  data: VariantChoice;
  isActive: boolean;
  isOutOfStock: boolean;
  onSelect: (choice: VariantChoice) => void;
}

export function AttributeItem({ data, isActive, isOutOfStock, onSelect }: AttributeItemProps) {
  const isShade = data.key === 'shade';
  const isDimmed = isOutOfStock && !isActive;
  const restingColor = isDimmed ? Colors.CHARCOAL_400 : Colors.BLACK_NEUTRAL_900;
  const color = isActive ? Colors.BUTTON_RED : restingColor;
  const badge = isShade ? 21 : 18;

  return (
    <Pressable role="radio" aria-label={data.name} aria-checked={isActive} onPress={() => onSelect(data)}>
      <View
        style={[
          isShade ? styles.slot : styles.chip,
          !isShade && { borderColor: color },
          isShade && isActive && styles.ring,
          isDimmed && styles.dimmed,
        ]}
      >
        {isShade ? (
          <Swatch value={data.value} size={32} cross={data.isOutOfStock && images.SHADE_DISABLED} />
        ) : (
          <Text type="textBaseSmall" style={{ color }}>
            {data.name}
          </Text>
        )}
      </View>
      {data.isPreorder && (
        <View style={styles.badge}>
          <Icon xml={svgIcons.PO_ICON_BADGE} width={badge} height={badge} />
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  slot: {
    width: CustomSpacing(40),
    height: CustomSpacing(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CustomSpacing(20),
  },
  ring: { borderWidth: 1.5, borderColor: Colors.CHARCOAL_400 },
  chip: {
    paddingVertical: CustomSpacing(8),
    paddingHorizontal: CustomSpacing(12),
    borderWidth: 1,
    borderRadius: CustomSpacing(4),
  },
  dimmed: { opacity: 0.5 },
  badge: { position: 'absolute', top: CustomSpacing(-7), right: CustomSpacing(-6) },
});
