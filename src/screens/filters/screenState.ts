import {
  brandConditions,
  FULL_RANGE,
  MAX_RANGE,
  MIN_RANGE,
  NO_BRANDS,
  PRICE_KEY,
  priceCondition,
  RATING_KEY,
} from '@/components/productFilters/filterState';
import type { FilterScreenState, ProductFilter } from '@/types/filters';
import { getRatingFilterValue } from '@/utils/reviewFilters';

export const default_filter: FilterScreenState = {
  ...NO_BRANDS,
  isSale: false,
  priceRange: FULL_RANGE,
  beautyTags: null,
  review_stats: null,
  productCheckbox: 'is_all_product',
};

export const EMPTY_REVIEW_FILTER: FilterScreenState = {
  is_active_in_tavrine: false,
  is_active_in_wrenna: false,
  brandId: null,
  beautyTags: null,
  countryId: null,
  review_stats: null,
};

export const EMPTY_EGIFT_FILTER: FilterScreenState = {
  ...NO_BRANDS,
  isSale: false,
  minPrice: MIN_RANGE,
  maxPrice: MAX_RANGE,
};

/** A concern that was chosen and removed again leaves an empty list behind, which is no choice either. */
export const isUntouched = (state: FilterScreenState, empty: FilterScreenState) =>
  [empty, { ...empty, 'user.hair_types.id': [] }, { ...empty, 'user.skin_types.id': [] }].some(
    (preset) => JSON.stringify(preset) === JSON.stringify(state),
  );

export const shopCategoryConditions = (state: FilterScreenState): ProductFilter => ({
  ...brandConditions(state),
  ...(state.isSale && { is_sale: true }),
  ...priceCondition(PRICE_KEY, state.priceRange ?? FULL_RANGE),
  'user.skin_types.id': state['user.skin_types.id'] ?? null,
  'user.hair_types.id': state['user.hair_types.id'] ?? null,
  ...(state.productCheckbox === 'is_pre_order' && { is_pre_order: true }),
  ...(state.productCheckbox === 'is_bundle' && { is_bundle: true }),
  ...(state.review_stats ? { [RATING_KEY]: getRatingFilterValue(state.review_stats) } : null),
});

export const egiftConditions = ({
  isSale,
  minPrice = MIN_RANGE,
  maxPrice = MAX_RANGE,
  ...choice
}: FilterScreenState): ProductFilter => ({
  ...brandConditions(choice),
  ...(isSale && { is_sale: true }),
  ...priceCondition(PRICE_KEY, [minPrice, maxPrice]),
});
