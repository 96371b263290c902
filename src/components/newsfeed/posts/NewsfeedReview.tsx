import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { NewsfeedPost } from '@/types/newsfeed';
import { ProfileSection } from '../../review/card/ProfileSection';
import { RatingSection } from '../../review/card/RatingSection';
import { ReviewProductSection } from '../../review/card/ReviewProductSection';
import { NewsfeedFooter } from '../footer/NewsfeedFooter';
import { useReviewPost } from './useReviewPost';

export const NewsfeedReview = memo(function NewsfeedReview({ data }: { data: NewsfeedPost }) {
  const post = useReviewPost(data);
  if (!post) return null;
  const { review, handlers, stage } = post;

  return (
    <View role="article">
      <ProfileSection data={{ ...data, owner: review.user }} />
      <View style={styles.body}>
        <RatingSection isNewsFeed data={review} style={styles.rating} containerStyle={styles.flush} />
        <ReviewProductSection showEdited data={review} />
        <NewsfeedFooter hideEngagementDetails data={data} {...handlers} />
      </View>
      {stage}
    </View>
  );
});

const styles = StyleSheet.create({
  body: { paddingTop: CustomSpacing(16), paddingHorizontal: PAGE_MARGIN },
  rating: { marginBottom: CustomSpacing(12) },
  flush: { paddingHorizontal: 0 },
});
