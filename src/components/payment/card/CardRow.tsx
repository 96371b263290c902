import { StyleSheet, View } from 'react-native';
import { Colors, CustomSpacing, Layout } from '@/theme';
import { ccMaskedFormat } from '@/utils/text';
import { Text } from '../../Text/Text';
import { CardBrand } from './CardBrand';

/** A card by its brand and last four digits. */
export function CardRow({ maskedCard, label }: { maskedCard?: string; label: string }) {
  return (
    <View style={styles.row}>
      <CardBrand maskedCard={maskedCard} width={42} height={28} />
      <View style={styles.texts}>
        <Text type="textBaseSmall" style={styles.label}>
          {label}
        </Text>
        <Text type="textBaseBold">{ccMaskedFormat(maskedCard)}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    ...Layout.flexRowCenter,
    gap: CustomSpacing(12),
    padding: CustomSpacing(12),
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.NEUTRAL_100,
  },
  texts: { gap: CustomSpacing(2) },
  label: { color: Colors.CHARCOAL_400 },
});
