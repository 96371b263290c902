import { useNavigation } from '@react-navigation/native';
import { useStores } from '@/stores/useStores';
import type { ProductReview } from '@/types/review';

/** Hands a published review to the writing flow. */
export function useEditReview() {
  const navigation = useNavigation();
  const { draft } = useStores().reviewStore;

  return (review: ProductReview) => {
    if (!review.product) return;
    const { id, combination } = review.product;
    draft.setEditReviewData(review);
    draft.setReviewedProduct({ id, combination, attributes: combination?.attribute });
    navigation.navigate('GiveRatingScreen', { id, source: 'NewsfeedScreen', isEditReview: true });
  };
}
