import { useNavigation } from '@react-navigation/native';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Image, RatingStar, Text } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, FONT_SIZE, PAGE_MARGIN } from '@/theme';
import type { PackEntry } from '@/types/product';
import { thousandFormatter } from '@/utils/counts';
import { coverOf } from '@/utils/products';
import { variantText } from '@/utils/variantTexts';

function PackItem({ item }: { item: PackEntry }) {
  const navigation = useNavigation();
  const { brand, name, images, default_combination, review_stats: stats } = item;
  const variant = variantText(default_combination);

  return (
    <Pressable
      role="link"
      style={styles.card}
      onPress={() => navigation.navigate('QuickViewScreen', { data: item })}
    >
      <Image source={{ uri: coverOf(images)?.url }} style={styles.picture} />
      <Text type="brandLabel" numberOfLines={1}>
        {brand?.name?.toUpperCase()}
      </Text>
      <Text type="textBaseSmall" numberOfLines={2}>
        {name}
      </Text>
      {variant ? <Text style={styles.variant}>{variant}</Text> : null}
      {stats && (
        <RatingStar
          showCount
          rating={stats.average_rating ?? 0}
          count={stats.total_reviews ? thousandFormatter(stats.total_reviews) : null}
          starWidth={13}
          starHeight={13}
          ratingText={styles.rating}
        />
      )}
    </Pressable>
  );
}

/** The products packed in a bundle. */
export function PackList({ data }: { data?: PackEntry[] | null }) {
  if (!data?.length) return null;
  return (
    <View>
      <Text role="heading" type="modalHeading" style={styles.heading}>
        {t('PACKSHOT %s').replace('%s', `(${data.length})`)}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.list}>
        {data.map((item) => (
          <PackItem key={`${item.id}-${item.combinations?.[0]?._id}`} item={item} />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: CustomSpacing(16), marginHorizontal: PAGE_MARGIN },
  list: { gap: CustomSpacing(12), padding: CustomSpacing(16) },
  card: { width: CustomSpacing(144), gap: CustomSpacing(4) },
  picture: { width: CustomSpacing(128), height: CustomSpacing(128), marginBottom: CustomSpacing(4) },
  variant: { fontSize: FONT_SIZE.xs, color: Colors.CHARCOAL_400 },
  rating: { fontSize: FONT_SIZE.small },
});
