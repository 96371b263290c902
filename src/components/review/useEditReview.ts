import { useNavigation } from '@react-navigation/native';
import { useStores } from '@/stores/useStores';
import type { ProductReview } from '@/types/review';

/** Hands a published review to the writing flow. */
export function useEditReview() {
  const navigation = useNavigation();
  const { reviewStore } = useStores();

  return (review: ProductReview) => {
    if (!review.product) return;
    const { id, combination } = review.product;
    reviewStore.startReview({ id, combination, attributes: combination?.attribute }, review);
    navigation.navigate('GiveRatingScreen', { id, source: 'NewsfeedScreen', isEditReview: true });
  };
}
