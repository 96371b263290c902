import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Divider, ReviewCard } from '@/components';
import { cardTypeOf } from '@/components/review/reviewRecord';
import type { ProductReview } from '@/types/review';

export const reviewKey = ({ _id }: ProductReview) => `user-reviews-${_id}`;

export const ListedReview = memo(function ListedReview({
  review,
  hideProduct,
}: {
  review: ProductReview;
  hideProduct?: boolean;
}) {
  return (
    <>
      <ReviewCard data={review} type={cardTypeOf(review)} hideProduct={hideProduct} style={styles.card} />
      <Divider size={8} />
    </>
  );
});

const styles = StyleSheet.create({
  card: { width: '100%', marginRight: 0, borderRadius: 0 },
});
