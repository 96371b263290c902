import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet } from 'react-native';
import { Image, Text } from '@/components';
import { Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import type { Brand, BrandOrigin } from '@/types/brand';

export function BrandRow({ brand }: { brand: Brand }) {
  const navigation = useNavigation();
  const open = () =>
    navigation.navigate('BrandsScreen', { title: brand.name, id: brand.my_kivo_sql_id, brand });

  return (
    <Pressable role="link" style={styles.row} onPress={open}>
      <Text type="textBaseDecorative">{brand.name?.toUpperCase()}</Text>
    </Pressable>
  );
}

export function OriginRow({ origin }: { origin: BrandOrigin }) {
  const navigation = useNavigation();
  const open = () =>
    navigation.navigate('BrandOriginScreen', {
      title: origin.country,
      id: origin.country_tag_id,
      brand: origin,
    });

  return (
    <Pressable role="link" style={styles.row} onPress={open}>
      <Image source={{ uri: origin.flag }} resizeMode="cover" style={styles.flag} />
      <Text type="textBaseDecorative">{origin.country.toUpperCase()}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    ...Layout.flexRowCenter,
    gap: CustomSpacing(12),
    marginHorizontal: PAGE_MARGIN,
    paddingVertical: CustomSpacing(14),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.NEUTRAL_300,
  },
  flag: { width: 24, height: 16 },
});
