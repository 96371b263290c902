import { StyleSheet, View } from 'react-native';
import { CustomSpacing } from '@/theme';
import type { Product } from '@/types/product';
import { ProductCard } from '../../product/card/ProductCard';

/** How every campaign block sets up its product tiles. */
export const TILE = { isReview: false, showPrice: true, Screen: 'NewArrivalScreen' } as const;

/** A section's few products in two columns, inside the page's own scroller. */
export function TileGrid({ products, Screen = TILE.Screen }: { products: Product[]; Screen?: string }) {
  return (
    <View style={styles.grid}>
      {products.map((product, index) => (
        <ProductCard
          {...TILE}
          key={`${product.id}-${index}`}
          Screen={Screen}
          type="column"
          data={product}
          style={styles.tile}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // With a tile's own padding, its picture starts on the page's margin of 16.
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: CustomSpacing(8),
    paddingHorizontal: CustomSpacing(9),
  },
  tile: { width: '50%' },
});
