import type { Filter } from '@/types/api';
import type { FilterScreenState } from '@/types/filters';
import { getRatingFilterValue } from '@/utils/reviewFilters';

const RATING = 'review_stats.average_rating';

/**
 * The conditions for what the review filter has chosen. Null drops a condition, whereas a member that
 * the state lacks keeps its default: callers pass every member.
 */
export function categoryFilter(state: FilterScreenState | null | undefined): Filter {
  if (!state) return {};
  const { brandId, countryId, beautyTags, review_stats: rating, is_active_in_tavrine: inShop } = state;

  const anyOf = <Item>(items: Item[] | null | undefined, idOf: (item: Item) => unknown) =>
    items === null ? undefined : { $in: items?.map(idOf) ?? null };
  const ratingRange =
    rating === undefined
      ? [{ [RATING]: { $gte: 0 } }, { [RATING]: { $lte: 0.999 } }]
      : [{ [RATING]: getRatingFilterValue(Number(rating), true) }];
  const concerns = (ids: string[] | undefined) => (ids === undefined ? null : ids || undefined);

  const conditions = {
    'brand.id': anyOf(brandId, ({ _id }) => _id),
    'brand.country_tag_id': anyOf(countryId, ({ country_tag_id }) => country_tag_id),
    'tags.id': anyOf(beautyTags, ({ _id }) => _id),
    is_active_in_tavrine: inShop === undefined ? false : inShop || undefined,
    is_active_in_review: true,
    $and: rating === null ? undefined : ratingRange,
    'user.skin_types.id': concerns(state['user.skin_types.id']),
    'user.hair_types.id': concerns(state['user.hair_types.id']),
  };
  return Object.fromEntries(Object.entries(conditions).filter(([, condition]) => condition !== undefined));
}
