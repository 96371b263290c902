import { StyleSheet, View } from 'react-native';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import { textLengthFormater } from '@/utils/text';
import { Swatch } from '../../Swatch/Swatch';
import { Text } from '../../Text/Text';
import type { VariantPreview } from './variantPreview';

interface CombinationSectionProps {
  data: VariantPreview;
  isFlashSale?: boolean;
  isEGift?: boolean;
}

function BoxText({ label }: { label?: string }) {
  return (
    <View style={styles.box}>
      <Text numberOfLines={1} style={styles.text}>
        {label}
      </Text>
    </View>
  );
}

export function CombinationSection({ data: preview, isFlashSale, isEGift }: CombinationSectionProps) {
  if (preview.isDoubleCombination || isEGift) {
    return (
      <View style={styles.row}>
        <BoxText label="More options available" />
      </View>
    );
  }

  const shown = preview.data.slice(0, preview.isShade ? 3 : 2);
  const more = preview.data.length - shown.length;
  const asText = preview.isSize || preview.isVariant || isFlashSale;
  return (
    <View style={styles.row}>
      {shown.map(({ id, name, value }) =>
        asText ? (
          <BoxText key={id} label={textLengthFormater(name, shown.length > 1 ? 8 : 23)} />
        ) : (
          <Swatch key={id} value={value} size={16} />
        ),
      )}
      {more > 0 && <Text style={styles.text}>{`+${more}`}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: CustomSpacing(4) },
  box: {
    flexShrink: 1,
    paddingVertical: CustomSpacing(2),
    paddingHorizontal: CustomSpacing(5),
    borderWidth: 0.5,
    borderRadius: CustomSpacing(3),
    borderColor: Colors.CHARCOAL_200,
  },
  text: { fontSize: FONT_SIZE.xs, color: Colors.CHARCOAL_600 },
});
