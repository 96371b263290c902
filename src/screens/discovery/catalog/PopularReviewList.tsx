import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { Carousel, Image, RailHeading, RatingStar, ScoreLine, Text } from '@/components';
import { coverSource } from '@/components/review/reviewRecord';
import { CONTENT_WIDTH, Colors, CustomSpacing, Layout, PAGE_MARGIN } from '@/theme';
import type { ProductReview, ReviewedProduct } from '@/types/review';
import { convertToK } from '@/utils/counts';
import { capitalizeFirstLetterEachWord } from '@/utils/text';
import { PopularReviewContent } from './PopularReviewContent';

export const PopularReviewList = ({ reviews }: { reviews: readonly ProductReview[] }) => (
  <View style={styles.section}>
    <RailHeading title="Popular by Reviews" />
    <Carousel
      noAutoScroll
      isPinkDotStyle
      data={reviews}
      renderItem={({ item }) => <PopularByReviewCard data={item} />}
    />
  </View>
);

const PopularByReviewCard = ({ data }: { data: ProductReview }) => (
  <View role="article" style={styles.card}>
    {data.product && <ProductRow product={data.product} />}
    <View style={styles.review}>
      <ScoreLine
        rating={data.average_rating}
        isVerified={data.is_verified_purchase}
        isExpert={!data.is_verified_purchase && data.user?.is_expert_reviewer}
        name={capitalizeFirstLetterEachWord(data.user?.name)}
      />
      <PopularReviewContent data={data} />
    </View>
  </View>
);

function ProductRow({ product }: { product: ReviewedProduct }) {
  const navigation = useNavigation();
  const { id, name, brand, review_stats: stats } = product;

  return (
    <View style={styles.productRow}>
      <Pressable
        role="link"
        style={styles.product}
        onPress={() => navigation.navigate('DetailProductReviewScreen', { id, title: name })}
      >
        <Image source={coverSource(product)} style={styles.cover} />
        <View style={styles.names}>
          <Text type="reportModal" numberOfLines={1}>
            {brand?.name?.toUpperCase()}
          </Text>
          <Text numberOfLines={1}>{name}</Text>
          {stats?.total_reviews ? <Text type="timeLabel">{convertToK(stats.total_reviews)}</Text> : null}
        </View>
      </Pressable>
      <RatingStar
        isSingleStar
        rating={stats?.average_rating ?? 0}
        starWidth={15.49}
        starHeight={14.3}
        ratingText={styles.score}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: CustomSpacing(12), paddingVertical: CustomSpacing(16) },
  card: {
    width: CONTENT_WIDTH,
    marginHorizontal: PAGE_MARGIN,
    borderWidth: 1,
    borderColor: Colors.NEUTRAL_300,
    borderRadius: CustomSpacing(4),
    overflow: 'hidden',
  },
  productRow: { ...Layout.flexRowBetween, gap: CustomSpacing(8), padding: CustomSpacing(12) },
  product: { ...Layout.flexRowCenter, flex: 1, gap: CustomSpacing(8) },
  cover: { width: CustomSpacing(72), height: CustomSpacing(72) },
  names: { flex: 1, gap: CustomSpacing(2) },
  score: { marginLeft: CustomSpacing(4) },
  review: { flexGrow: 1, gap: CustomSpacing(12), padding: PAGE_MARGIN, backgroundColor: Colors.ROSIE_100 },
});
