import { observer } from 'mobx-react-lite';
import { FlatList, StyleSheet } from 'react-native';
import { Divider, RatingTab } from '@/components';
import { Colors } from '@/theme';
import type { ScreenProps } from '@/types/navigation';
import type { ProductReview } from '@/types/review';
import { ReviewListFilter } from './filters/ReviewListFilter';
import { ListEnd } from './ListEnd';
import { ListedReview, reviewKey } from './ListedReview';
import { useAddReview } from './useAddReview';
import { useProductReviews } from './useProductReviews';

type Row = 'summary' | 'filter' | ProductReview;

const FILTER_ROW = [1];

export const ReviewUserListScreen = observer(function ReviewUserListScreen({
  route,
}: ScreenProps<'ReviewUserListScreen'>) {
  const { id, combinations, categories, reviewStats } = route.params;
  const { reviews, header, isLoadingMore, end } = useProductReviews(id, categories?.[0]?.name);
  const addReview = useAddReview();
  const onReview = () => addReview({ id: Number(id), combinations });

  function renderRow({ item }: { item: Row }) {
    if (item === 'summary') {
      return (
        <>
          {reviewStats && <RatingTab ratingData={reviewStats} height={100} onAddReview={onReview} />}
          <Divider size={8} />
        </>
      );
    }
    if (item === 'filter') {
      return (
        <>
          <ReviewListFilter {...header} combinations={combinations} onReview={onReview} />
          {reviews.length > 0 && <Divider size={8} />}
        </>
      );
    }
    return <ListedReview review={item} hideProduct />;
  }

  // Not a FlashList: that pins a second copy of a sticky row, and this row holds the user's choices.
  return (
    <FlatList<Row>
      {...end}
      style={styles.list}
      data={['summary', 'filter', ...reviews]}
      keyExtractor={(row) => (typeof row === 'string' ? row : reviewKey(row))}
      renderItem={renderRow}
      stickyHeaderIndices={FILTER_ROW}
      removeClippedSubviews={false}
      initialNumToRender={5}
      maxToRenderPerBatch={5}
      onEndReachedThreshold={0.7}
      ListFooterComponent={<ListEnd isLoading={isLoadingMore} />}
    />
  );
});

const styles = StyleSheet.create({
  list: { backgroundColor: Colors.WHITE },
});
