import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useStores } from '@/stores/useStores';
import { CONTENT_WIDTH, Colors, CustomSpacing, dimensions, PAGE_MARGIN } from '@/theme';
import type { ProductReview } from '@/types/review';
import { authorOf } from '../reviewRecord';
import { MostReviewCard } from './MostReviewCard';
import { ProfileSection } from './ProfileSection';
import { RatingSection } from './RatingSection';
import { ReviewCardFooter } from './ReviewCardFooter';
import { ReviewProductSection, type ReviewProductSectionProps } from './ReviewProductSection';
import { SimpleHeaderSection } from './SimpleHeaderSection';

export interface ReviewCardProps extends ReviewProductSectionProps {
  /** On a profile, the post merged with its `review`. */
  data: ProductReview & { review?: ProductReview };
  index?: number;
  totalData?: number;
  simpleHeader?: boolean;
  showUserLabel?: boolean;
  isMarginHorizontal?: boolean;
  /** Draws a border. */
  mostRelevant?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const ReviewCard = observer(function ReviewCard({
  index,
  totalData,
  simpleHeader,
  showUserLabel,
  isMarginHorizontal,
  mostRelevant,
  style,
  ...section
}: ReviewCardProps) {
  const { authStore, profileStore } = useStores();
  const { data, type, source, isFromProfile, useLoader } = section;
  if (type === 'mostReview') return <MostReviewCard {...{ data, index, totalData }} />;

  const ownName = authStore.authenticated && profileStore.own.getProfileResponse?.user_name;
  const isOwn = Boolean(ownName) && ownName === authorOf(data)?.user_name;
  const isLast = totalData !== undefined && index === totalData - 1;
  const wrapped = source === 'MyProfile' && data.review;

  return (
    <View
      role="article"
      style={[
        styles.card,
        (type === 'recentlyReview' || source === 'expertscreen') && styles.fullWidth,
        (isLast || type === 'recentlyReview' || isMarginHorizontal) && styles.endMargin,
        isMarginHorizontal && styles.startMargin,
        type === 'expertReview' && styles.tinted,
        mostRelevant && styles.bordered,
        style,
      ]}
    >
      {simpleHeader ? (
        <SimpleHeaderSection {...{ data, type, source }} />
      ) : (
        <>
          <ProfileSection
            {...{ data, showUserLabel, useLoader }}
            isDisabled={isFromProfile}
            isGoToProfile={isOwn}
          />
          <RatingSection data={data} style={styles.rating} />
        </>
      )}
      <View style={styles.body}>
        {wrapped ? (
          <ReviewProductSection data={{ ...wrapped, owner: wrapped.user }} useLoader={useLoader} />
        ) : (
          <ReviewProductSection {...section} />
        )}
      </View>
      <ReviewCardFooter data={data} />
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    width: CONTENT_WIDTH,
    marginRight: CustomSpacing(4),
    paddingTop: CustomSpacing(16),
    borderRadius: CustomSpacing(4),
    backgroundColor: Colors.WHITE,
  },
  fullWidth: { width: dimensions.screenWidth },
  endMargin: { marginRight: CustomSpacing(16) },
  startMargin: { marginLeft: CustomSpacing(16) },
  tinted: { backgroundColor: Colors.WHITE_SNOW },
  bordered: { borderWidth: 1, borderColor: Colors.NEUTRAL_300 },
  rating: { marginTop: CustomSpacing(16) },
  // Grows, so that the footers of a rail's cards line up.
  body: { flexGrow: 1, marginTop: CustomSpacing(12), paddingHorizontal: PAGE_MARGIN },
});
