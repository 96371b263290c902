import { useAddToBag } from '@/components';
import type { Product, ProductCombination } from '@/types/product';
import { showErrorToast } from '@/utils/toast';
import { useReviewStart } from '../common/useReviewStart';

export function useReviewPageActions(product: Product, chosen?: ProductCombination) {
  const bag = useAddToBag();
  const review = useReviewStart(product);
  const withVariant = (act: (combination: ProductCombination) => void) =>
    chosen ? act(chosen) : showErrorToast('COMBINATION_NOT_SELECTED');

  return {
    addToBag: () => withVariant((combination) => bag.add(product, { combination, track: {} })),
    isAdding: () => bag.isAdding(product, { combination: chosen }),
    addReview: () => review.asMember(() => withVariant(review.rate)),
  };
}
