import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Colors, CustomSpacing, Layout } from '@/theme';
import { Chevron } from '../../icons/Chevron';
import { Text } from '../../Text/Text';

const TERMS = [
  'Pembelian produk Beauty Trovia tidak dapat digabung dengan produk lainnya maupun e-gift card.',
  'Gratis ongkir tidak berlaku untuk produk Beauty Trovia.',
  'Pembelian produk Beauty Trovia tidak mendapatkan Kivo Points.',
  'Produk yang sudah dibeli tidak dapat dikembalikan atau di-refund.',
  'Pembelian dengan Kivo Points akan langsung memotong poin kamu.',
];

export function TermAndCondition() {
  const [isOpen, setOpen] = useState(false);

  return (
    <View style={styles.block}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        hitSlop={12}
        style={Layout.flexRowBetween}
        onPress={() => setOpen(!isOpen)}
      >
        <Text type="textBaseBold">Baca Syarat dan Ketentuan</Text>
        <Chevron isOpen={isOpen} />
      </Pressable>
      {isOpen &&
        TERMS.map((term) => (
          <View key={term} style={styles.term}>
            <Text>•</Text>
            <Text style={Layout.flex}>{term}</Text>
          </View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    gap: CustomSpacing(8),
    padding: CustomSpacing(12),
    borderRadius: 8,
    backgroundColor: Colors.LAVENDER_BLUSH_8,
  },
  term: { flexDirection: 'row', gap: CustomSpacing(8) },
});
