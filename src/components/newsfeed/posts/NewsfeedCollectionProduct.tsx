import { StyleSheet, View } from 'react-native';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { CollectionProductEntry } from '@/types/collection';
import { Image } from '../../Image/Image';
import { Text } from '../../Text/Text';

const SHOWN = 4;

/** By the number of pictures: which of them each column holds. */
const COLUMNS = [
  [[0]],
  [[0]],
  [[0], [1]],
  [[0, 1], [2]],
  [
    [0, 1],
    [2, 3],
  ],
];

/** The square mosaic of a collection's first products. */
export function NewsfeedCollectionProduct({ products }: { products?: CollectionProductEntry[] }) {
  if (!products) return null;
  const beyond = products.length - SHOWN;

  function cell(place: number) {
    const isCounter = beyond > 0 && place === SHOWN - 1;
    return (
      <View key={place} style={styles.cell}>
        <Image
          source={{ uri: products?.[place]?.image }}
          style={[styles.picture, isCounter && styles.dimmed]}
        />
        {isCounter && <Text type="textDecorativeBold" style={styles.counter}>{`+${beyond}`}</Text>}
      </View>
    );
  }

  return (
    <View style={styles.frame}>
      {COLUMNS[Math.min(products.length, SHOWN)]?.map((places) => (
        <View key={places[0]} style={styles.column}>
          {places.map(cell)}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // The frame's colour shows through the gaps as the separating lines.
  frame: {
    flexDirection: 'row',
    gap: 1,
    width: CustomSpacing(183),
    height: CustomSpacing(183),
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: CustomSpacing(4),
    borderColor: Colors.NEUTRAL_300,
    backgroundColor: Colors.NEUTRAL_300,
  },
  column: { flex: 1, gap: 1 },
  cell: { ...Layout.flexCenterMid, flex: 1, backgroundColor: Colors.WHITE },
  picture: { width: CustomSpacing(85), height: CustomSpacing(85) },
  dimmed: { opacity: 0.25 },
  counter: { position: 'absolute', fontSize: CustomSpacing(24), color: Colors.FLAMINGO_600 },
});
