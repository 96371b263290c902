import { useNavigation } from '@react-navigation/native';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { images } from '@/assets';
import { Colors, CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { Brand } from '@/types/brand';
import { Image } from '../Image/Image';
import { RailHeading } from '../reviewRails/RailHeading';
import { BrandRail } from '../skeletons/shopSkeletons';

const LOGO = { width: CustomSpacing(100), height: CustomSpacing(50) };

/** The logos of the explorers and the origin pages. Unlike `FeaturedBrandList` it returns to an open page. */
export function FeaturedBrandsList({ data, noTitle }: { data?: readonly Brand[] | null; noTitle?: boolean }) {
  const navigation = useNavigation();
  const open = (brand: Brand) =>
    navigation.navigate('BrandsScreen', { title: brand.name, id: brand.my_kivo_sql_id, brand });

  return (
    <View style={styles.block}>
      {!noTitle && <RailHeading title="Featured Brand" />}
      {data?.length ? (
        <FlatList
          horizontal
          keyboardShouldPersistTaps="handled"
          data={data}
          maxToRenderPerBatch={6}
          windowSize={6}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.logos}
          keyExtractor={({ _id, name }) => `featured-brands-${_id ?? name}`}
          renderItem={({ item }) => (
            <Pressable role="link" aria-label={item.name} style={styles.tile} onPress={() => open(item)}>
              <Image
                source={{ uri: item.logo }}
                defaultSource={images.DEFAULT_FEATURED_BRAND_LOGO}
                style={LOGO}
              />
            </Pressable>
          )}
        />
      ) : (
        <BrandRail {...LOGO} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: CustomSpacing(12), paddingVertical: CustomSpacing(16) },
  logos: { gap: CustomSpacing(8), paddingHorizontal: PAGE_MARGIN },
  tile: {
    padding: CustomSpacing(4),
    borderWidth: 1,
    borderColor: Colors.NEUTRAL_300,
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.WHITE,
  },
});
