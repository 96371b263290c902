import type { Filter } from '@/types/api';
import { getAgeGroupFilterValue, getRatingFilterValue, type TagsType } from '@/utils/reviewFilters';
import type { ReviewAgeGroupOption, ReviewSortOption, ReviewVariation } from '../sheets/options';

export type ReviewTab = 'all' | 'expert' | 'shopper' | 'image';

export interface ReviewChoices {
  sort?: ReviewSortOption;
  concerns: string[];
  variation?: ReviewVariation;
  rating?: number;
  ageGroup?: ReviewAgeGroupOption;
}

export const TAB_FILTERS: Record<ReviewTab, Filter> = {
  all: {},
  expert: { is_expert_reviewer: true },
  shopper: { is_verified_purchase: true },
  image: { images: true },
};

/** The rows for all variations and all ages count as choices; the row for all ratings does not. */
export const hasChoices = ({ sort, concerns, variation, rating, ageGroup }: ReviewChoices) =>
  Boolean(sort || concerns.length || variation || rating || ageGroup);

export function filterOf({ rating, ageGroup, variation, concerns }: ReviewChoices, tagsType: TagsType) {
  const filter: Filter = {};
  if (rating) filter.average_rating = [getRatingFilterValue(rating)];
  if (ageGroup?.value) filter['user.birthday_date'] = getAgeGroupFilterValue(ageGroup.value);
  if (variation?._id) filter['product.combination.id'] = { $in: [variation._id] };
  if (concerns.length > 0) filter[`user.${tagsType}.id`] = { $in: concerns };
  return filter;
}
