import { StyleSheet, View } from 'react-native';
import { ProductCardRail, Text } from '@/components';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { Product } from '@/types/product';

interface HorizontalProductListProps {
  data?: Product[];
  headingText: string;
}

export function HorizontalProductList({ data, headingText }: HorizontalProductListProps) {
  if (!data?.length) return null;

  return (
    <View style={styles.section}>
      <Text role="heading" type="baseMediumBold" style={styles.heading}>
        {headingText}
      </Text>
      <ProductCardRail products={data} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: CustomSpacing(24) },
  heading: { marginHorizontal: PAGE_MARGIN, marginBottom: CustomSpacing(16) },
});
