import { StyleSheet, View } from 'react-native';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE } from '@/theme';
import type { CartPackEntry } from '@/types/cart';
import { variantText } from '@/utils/variantTexts';
import { Text } from '../Text/Text';

const unitsOf = ({ detail, quantity = 0 }: CartPackEntry) =>
  t('%s Pcs').replace('%s', [variantText(detail?.combination), String(quantity)].filter(Boolean).join(' - '));

/** The contents of a bundle pack. */
export const BundleItem = ({ pack = [] }: { pack?: CartPackEntry[] }) => (
  <View style={styles.pack}>
    <Text type="textDecorativeBold" style={styles.title}>
      Bundle Pack :
    </Text>
    {pack.map((entry) => (
      <View key={`${entry.id}-${entry.detail?.combination?._id}`}>
        <Text type="textDecorativeLight">{entry.detail?.name}</Text>
        <Text type="popoverLabel">{unitsOf(entry)}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  pack: { gap: CustomSpacing(6), marginTop: CustomSpacing(4), marginBottom: CustomSpacing(16) },
  title: { fontSize: FONT_SIZE.small, color: Colors.BUTTON_RED, textTransform: 'uppercase' },
});
