import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSpacing } from '@/theme';
import { Image } from '../Image/Image';
import { Text } from '../Text/Text';

type ProductSummaryProps = PropsWithChildren<{ image?: string; brandName?: string; name?: string }>;

/** A product's picture beside its brand, its name and whatever follows them. */
export const ProductSummary = ({ image, brandName, name, children }: ProductSummaryProps) => (
  <View style={styles.row}>
    <Image source={image ? { uri: image } : null} style={styles.picture} />
    <View style={styles.texts}>
      <Text type="brandLabel">{brandName?.toUpperCase()}</Text>
      <Text type="textDecorativeLight">{name}</Text>
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: CustomSpacing(12) },
  picture: { width: CustomSpacing(50), height: CustomSpacing(50), borderRadius: 4 },
  texts: { flex: 1, gap: CustomSpacing(4) },
});
