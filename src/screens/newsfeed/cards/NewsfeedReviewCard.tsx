import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { Icon, NewsfeedFooter, RatingStar, ReviewProductSection, Text, useReviewPost } from '@/components';
import { Colors, CustomSpacing, Layout } from '@/theme';
import type { NewsfeedPost } from '@/types/newsfeed';
import { WIDE_CARD_WIDTH } from './cardStyles';
import { ReviewedProductRow } from './ReviewedProductRow';

export const NewsfeedReviewCard = memo(function NewsfeedReviewCard({ data }: { data: NewsfeedPost }) {
  const post = useReviewPost(data);
  if (!post) return null;
  const { review, handlers, stage } = post;

  return (
    <View role="article" style={styles.card}>
      {review.product && <ReviewedProductRow product={review.product} />}
      <View style={styles.review}>
        <View style={styles.verdict}>
          <RatingStar rating={Number(review.average_rating ?? 0).toFixed(1)} />
          {data.owner?.is_expert_reviewer ? (
            <View style={styles.expert}>
              <Icon xml={svgIcons.PINK_CHECKMARK} width={10} height={10} />
            </View>
          ) : (
            review.is_verified_purchase && <Icon xml={svgIcons.BAG_ICON_BG} width={16} height={16} />
          )}
          <Text type="textBaseSmallBold" numberOfLines={1} style={styles.name}>
            {review.name ?? review.user?.name}
          </Text>
        </View>
        <View style={styles.text}>
          <ReviewProductSection
            newsfeedSemua
            hideProduct
            hideAttributeProduct
            numberOfLines={3}
            data={review}
          />
        </View>
        <NewsfeedFooter
          hideEngagementDetails
          space={0}
          helpFulTextStyle={styles.helpful}
          data={data}
          {...handlers}
        />
      </View>
      {stage}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    width: WIDE_CARD_WIDTH,
    height: CustomSpacing(339),
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: CustomSpacing(8),
    borderColor: Colors.NEUTRAL_300,
    backgroundColor: Colors.WHITE,
  },
  review: {
    flex: 1,
    justifyContent: 'space-between',
    padding: CustomSpacing(16),
    backgroundColor: Colors.WHITE_SNOW,
  },
  verdict: { flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(8) },
  expert: {
    ...Layout.flexCenterMid,
    width: CustomSpacing(16),
    height: CustomSpacing(16),
    borderRadius: CustomSpacing(8),
    backgroundColor: Colors.BLACK,
  },
  name: { maxWidth: '40%', marginLeft: 'auto', textTransform: 'capitalize' },
  text: { height: CustomSpacing(139) },
  helpful: { color: Colors.FLAMINGO_400 },
});
