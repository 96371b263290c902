import { useNavigation } from '@react-navigation/native';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Divider, Image, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, dimensions, PAGE_MARGIN } from '@/theme';
import type { Product } from '@/types/product';
import { formatPriceCurrency } from '@/utils/price';
import { coverOf } from '@/utils/products';

function BundelItem({ bundle }: { bundle: Product }) {
  const navigation = useNavigation();
  const { _id: id, name, slug, images, default_combination: variant } = bundle;

  return (
    <Pressable
      role="link"
      style={styles.card}
      onPress={() => navigation.navigate('ProductDetailScreen', { id, title: name, slug })}
    >
      <Image source={{ uri: coverOf(images)?.url }} style={styles.picture} />
      <View style={styles.texts}>
        <Text type="textBaseSmall" numberOfLines={2}>
          {name}
        </Text>
        <Text type="textBaseSmallBold" style={styles.price}>
          {formatPriceCurrency(variant?.price_after_discount || variant?.price)}
        </Text>
      </View>
    </Pressable>
  );
}

/** The bundles that contain a product. */
export function BundleList({ data }: { data: Product[] | null }) {
  if (!data?.length) return null;

  return (
    <View>
      <Divider size={8} />
      <Text role="heading" type="textBaseBold" style={styles.heading}>
        {t('Tersedia dalam produk bundle!')}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.list}>
        {data.map((bundle) => (
          <BundelItem key={bundle._id} bundle={bundle} />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: CustomSpacing(16), marginHorizontal: PAGE_MARGIN },
  list: { gap: CustomSpacing(12), padding: CustomSpacing(16) },
  card: {
    width: dimensions.screenWidth / 2,
    flexDirection: 'row',
    alignItems: 'center',
    gap: CustomSpacing(8),
    padding: CustomSpacing(8),
    borderRadius: CustomSpacing(6),
    backgroundColor: Colors.WHITE,
    boxShadow: `0 1px 4px ${Colors.BLACK_20}`,
  },
  picture: { width: CustomSpacing(50), height: CustomSpacing(50) },
  texts: { flex: 1, gap: CustomSpacing(4) },
  price: { color: Colors.FLAMINGO_600 },
});
