import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { t } from '@/i18n';
import { Colors, CustomSpacing } from '@/theme';
import type { ReviewStats } from '@/types/product';
import { getRatingTypeList } from '@/utils/reviewFilters';
import { capitalizeFirstLetterEachWord } from '@/utils/text';
import { Icon } from '../../icons/Icon';
import { Text } from '../../Text/Text';
import { EmptyReviewPlaceholder } from './EmptyReviewPlaceholder';
import { ScorePill } from './ScorePill';

interface RatingTabProps {
  ratingData?: ReviewStats | null;
  onAddReview?: () => void;
  /** The least height, in design units; more aspects make the block taller. */
  height?: number;
}

/** A product's rating summary, or the invitation to write its first review. */
export function RatingTab({ ratingData, onAddReview, height = 0 }: RatingTabProps) {
  const total = ratingData?.total_reviews;
  if (!total) {
    return (
      <View style={styles.empty}>
        <EmptyReviewPlaceholder onAddReview={onAddReview} />
      </View>
    );
  }

  const percent = (count = 0) => Math.ceil((count * 100) / total);

  return (
    <View style={[styles.block, { minHeight: CustomSpacing(height) }]}>
      <View style={styles.scores}>
        <View style={styles.aspects}>
          {getRatingTypeList(ratingData.average_rating_by_types).map(({ rating, label }) => (
            <View key={label} style={styles.half}>
              <Text type="attributeProduct" style={styles.aspectScore}>{`${Math.round(rating)}/5`}</Text>
              <Text type="textBaseSmall" style={styles.label}>
                {capitalizeFirstLetterEachWord(t(label))}
              </Text>
            </View>
          ))}
        </View>
        <ScorePill rating={ratingData.average_rating ?? 0} />
      </View>
      <View style={styles.shares}>
        <Share percent={percent(ratingData.total_recommended_count)} label={t('users recommend')}>
          <Icon xml={svgIcons.LIKE_THUMBS_COLORED_ICON} width={14} height={13.33} />
        </Share>
        <Share percent={percent(ratingData.total_repurchase_yes_count)} label={t('users repurchase')}>
          <Icon xml={svgIcons.REPURCHASE_ICON} width={18} height={18} />
        </Share>
      </View>
    </View>
  );
}

const Share = ({ percent, label, children }: { percent: number; label: string; children: ReactNode }) => (
  <View style={styles.half}>
    {children}
    <Text type="textBaseSmall" style={styles.label}>
      <Text type="textBaseSmallBold">{`${percent}% `}</Text>
      {label}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  empty: { paddingTop: CustomSpacing(24), paddingBottom: CustomSpacing(32), backgroundColor: Colors.WHITE },
  block: { gap: CustomSpacing(16), padding: CustomSpacing(16), backgroundColor: Colors.WHITE },
  scores: { flexDirection: 'row', alignItems: 'flex-start' },
  aspects: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', rowGap: CustomSpacing(16) },
  half: { width: '50%', flexDirection: 'row', alignItems: 'center', gap: CustomSpacing(6) },
  aspectScore: { color: Colors.FLAMINGO },
  label: { flexShrink: 1 },
  shares: { flexDirection: 'row' },
});
