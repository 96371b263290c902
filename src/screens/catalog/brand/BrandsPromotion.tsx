import { StyleSheet, View } from 'react-native';
import { Carousel, Divider, Image, ProductCardRail, Text } from '@/components';
import { CustomSpacing, dimensions, PAGE_MARGIN } from '@/theme';
import type { BrandBanner, BrandPromotion } from '@/types/brandPage';

const renderBanner = ({ item }: { item: BrandBanner }) => (
  <Image useCDN resizeMode="cover" source={{ uri: item.image?.mobile }} style={styles.banner} />
);

export function BrandsPromotion({ data: { name, sections } }: { data: BrandPromotion }) {
  const products = sections?.flatMap(({ product }) => product ?? []) ?? [];
  const banners = sections
    ?.flatMap(({ banner }) => banner ?? [])
    .filter(({ banner_type }) => banner_type === 'main');

  return (
    <>
      <Divider size={8} />
      <View style={styles.block}>
        <Text role="heading" type="ratingLabel" style={styles.name}>
          {name}
        </Text>
        {banners?.length ? <Carousel isPinkDotStyle data={banners} renderItem={renderBanner} /> : null}
        <ProductCardRail products={products} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  block: { gap: CustomSpacing(12), paddingVertical: CustomSpacing(16) },
  name: { paddingHorizontal: PAGE_MARGIN, textTransform: 'capitalize' },
  banner: { width: dimensions.screenWidth, height: (dimensions.screenWidth * 2) / 3 },
});
