import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { svgIcons } from '@/assets';
import { ErrorPlaceholder, IconButton, LoadingOverlay, StaleRows } from '@/components';
import { t } from '@/i18n';
import { Colors, CustomSpacing, PAGE_MARGIN } from '@/theme';
import type { BeautyTagGroup } from '@/types/beauty';
import type { ProductCombination } from '@/types/product';
import { ModalFilterConcern } from '../sheets/ModalFilterConcern';
import {
  ModalFilterAge,
  ModalFilterRating,
  ModalFilterVariation,
  ModalSortReview,
} from '../sheets/singleChoiceFilters';
import { NoReviews } from './NoReviews';
import { ReviewTabs, type TabCounts } from './ReviewTabs';
import { hasChoices, type ReviewTab } from './reviewChoices';
import { TabNote } from './TabNote';
import { type ChoiceReports, useReviewChoices } from './useReviewChoices';

export interface ReviewListFilterProps extends TabCounts, ChoiceReports {
  combinations?: ProductCombination[];
  concernTags?: BeautyTagGroup[] | null;
  isEmpty: boolean;
  /** The first page failed. */
  isError: boolean;
  /** No page has arrived yet. */
  isNullData: boolean;
  onRetry: () => void;
  onReview: () => void;
}

/** The tabs, sort and filters of a product's reviews, and the states of a list that has none to show. */
export const ReviewListFilter = observer(function ReviewListFilter(props: ReviewListFilterProps) {
  const { combinations = [], concernTags, isEmpty, isError, isNullData, onRetry, onReview } = props;
  const { tab, setTab, choices, choose, handleClearFilter } = useReviewChoices(props);
  const [closedNotes, setClosedNotes] = useState<ReviewTab[]>([]);
  const isFiltered = hasChoices(choices);

  function placeholder() {
    if (isError) return <ErrorPlaceholder style={styles.placeholder} onPressButton={onRetry} />;
    if (isNullData) return <LoadingOverlay show size={25} />;
    if (isFiltered)
      return <NoReviews reason="noMatch" style={styles.placeholder} onPress={handleClearFilter} />;
    return (
      <NoReviews
        reason={tab === 'image' ? 'noPhotos' : 'noReviews'}
        style={styles.placeholder}
        onPress={onReview}
      />
    );
  }

  return (
    <View style={styles.header}>
      <ReviewTabs counts={props} onChange={setTab} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
        {isFiltered && (
          <IconButton
            accessibilityLabel={t('Clear filters')}
            iconSource={svgIcons.CIRCLE_FILLED_CROSS}
            width={24}
            height={24}
            spacerSize={0}
            onPress={handleClearFilter}
          />
        )}
        <ModalSortReview value={choices.sort} onSelect={(sort) => choose({ sort })} />
        {concernTags && (
          <ModalFilterConcern
            concern={concernTags}
            value={choices.concerns}
            onSelect={(concerns) => choose({ concerns })}
          />
        )}
        {combinations.length > 1 && (
          <ModalFilterVariation
            combinations={combinations}
            value={choices.variation}
            onSelect={(variation) => choose({ variation })}
          />
        )}
        <ModalFilterRating value={choices.rating} onSelect={(rating) => choose({ rating })} />
        <ModalFilterAge value={choices.ageGroup} onSelect={(ageGroup) => choose({ ageGroup })} />
      </ScrollView>
      {isEmpty && <View style={styles.stage}>{placeholder()}</View>}
      {!isEmpty && isError && <StaleRows onRetry={onRetry} />}
      {!isEmpty && (tab === 'expert' || tab === 'shopper') && !closedNotes.includes(tab) && (
        <TabNote tab={tab} onClose={() => setClosedNotes([...closedNotes, tab])} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  header: { backgroundColor: Colors.WHITE },
  chips: {
    alignItems: 'center',
    gap: CustomSpacing(8),
    paddingHorizontal: PAGE_MARGIN,
    paddingVertical: CustomSpacing(12),
  },
  stage: { height: CustomSpacing(340), paddingHorizontal: CustomSpacing(16) },
  placeholder: { top: 0 },
});
