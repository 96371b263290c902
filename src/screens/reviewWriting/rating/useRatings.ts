import { useState } from 'react';
import type { Product } from '@/types/product';
import type { AspectRatings, ProductReview } from '@/types/review';
import { generateRemarks, isRatingType, type RatingType, scoreIn } from '../common/ratings';

/** The stars of each aspect of the product's category, starting from those of the review under edit. */
export function useRatings(product: Product | null, edited: ProductReview | null) {
  const [given, setGiven] = useState<AspectRatings>({});
  const types = product?.category?.rating_types?.filter(isRatingType) ?? [];
  const ratings: AspectRatings = Object.fromEntries(
    types.map((type) => [type, given[type] ?? scoreIn(edited, type)]),
  );

  return {
    types,
    ratings,
    mean: generateRemarks(ratings),
    rate: (value: number, type: RatingType) => setGiven((last) => ({ ...last, [type]: value })),
  };
}
