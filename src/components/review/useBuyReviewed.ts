import type { Product } from '@/types/product';
import type { ReviewedProduct } from '@/types/review';
import { hasSeveralVariants } from '@/utils/products';
import { useAddToBag } from '../addToBag/useAddToBag';

/** Adds the product of a review to the bag. */
export function useBuyReviewed(reviewed: ReviewedProduct) {
  const { add } = useAddToBag();

  const { combination: own, _id = '', name = '', slug = '', ...rest } = reviewed;
  const product: Product = { ...rest, _id, name, slug, combination_id: own?.id };
  const combination = product.combinations?.find(({ _id }) => _id === product.combination_id);

  return {
    /** Asks for the variant when there are several. */
    buy: () => add(product, hasSeveralVariants(product) ? {} : { combination, track: {} }),
    buyReviewedVariant: () => add(product, { combination, keepsBag: true }),
  };
}
