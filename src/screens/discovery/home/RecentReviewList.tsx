import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlobalButton, RailHeading, ReviewCard, Skeleton } from '@/components';
import { t } from '@/i18n';
import { useStores } from '@/stores/useStores';
import { CustomSpacing, FONT_SIZE, PAGE_MARGIN } from '@/theme';
import { toTitleCase } from '@/utils/text';
import { Band } from '../Page';

export const RecentReviewList = observer(() => {
  const navigation = useNavigation();
  const { recent } = useStores().reviewStore;
  const reviews = recent.getReviewRecentResponse ?? [];
  if (reviews.length === 0 && !recent.getReviewLoading) return null;

  return (
    <View style={styles.section}>
      <RailHeading title={toTitleCase(t('recently_reviewed'))} />
      {reviews.length === 0 ? (
        <Skeleton />
      ) : (
        <View>
          {reviews.map((review, index) => (
            <Fragment key={review._id}>
              {index > 0 && <Band />}
              <ReviewCard type="recentlyReview" data={review} index={index} totalData={reviews.length} />
            </Fragment>
          ))}
          <GlobalButton
            type="outline"
            size="large36"
            label={t('See more reviews %s').replace('%s', '')}
            buttonStyle={styles.more}
            labelStyle={styles.moreLabel}
            onPress={() => navigation.navigate('RecentReviewScreen')}
          />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  section: { gap: CustomSpacing(4), paddingVertical: CustomSpacing(16) },
  more: { marginTop: CustomSpacing(16), marginHorizontal: PAGE_MARGIN },
  moreLabel: { fontSize: FONT_SIZE.medium, fontWeight: 'bold' },
});
