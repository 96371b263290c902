import { Divider, RatingTab } from '@/components';
import type { ReviewCounts } from '@/stores/review/lists/ReviewCounts';
import type { Product } from '@/types/product';
import { DetailProductMostRelevantReviews } from '../highlights/DetailProductMostRelevantReviews';
import { AddReviewSection } from './AddReviewSection';

interface ReviewSectionProps {
  data: Product;
  counts: ReviewCounts;
  isReviewed?: boolean;
  onAddReview: () => void;
}

export function ProductDetailReviewSection(props: ReviewSectionProps) {
  const { data, counts, isReviewed, onAddReview } = props;
  const { total_reviews: total = 0, average_rating: rating = 0 } = data.review_stats ?? {};
  return (
    <>
      <Divider size={8} />
      {total === 0 ? (
        <RatingTab ratingData={data.review_stats} onAddReview={onAddReview} />
      ) : (
        <AddReviewSection {...{ data, rating, isReviewed }} />
      )}
      {rating > 0 && <DetailProductMostRelevantReviews product={data} counts={counts} side="Shop" />}
    </>
  );
}
