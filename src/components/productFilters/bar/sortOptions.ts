import { PRICE_KEY } from '../filterState';
import { atSlot, isCycling, NAME_TITLES, nextSlot, PRICE_TITLES, type Slots } from './cycling';

export interface SortOption {
  /** The same number is the same kind of pill in every table. */
  id: number;
  title: Slots;
  sortKey: Slots;
}

export const FILTER_ID = 1;
const RATING_ID = 4;
const OPEN_MODAL = 'open-modal';
const BY_RATING = '-review_stats.average_rating';
const BY_RATING_AND_COUNT = '-review_stats.average_rating,-total_reviews';

const FILTER: SortOption = { id: FILTER_ID, title: 'Filter', sortKey: OPEN_MODAL };
const MOST_REVIEWED: SortOption = { id: 3, title: 'Review', sortKey: '-review_stats.total_reviews' };
const NEWEST: SortOption = { id: 5, title: 'Terbaru', sortKey: '-created_at' };
const BY_NAME: SortOption = { id: 7, title: NAME_TITLES, sortKey: ['', 'name', '-name'] };

const PRODUCT_LIST: readonly SortOption[] = [
  FILTER,
  { id: 2, title: 'Terlaris', sortKey: '-total_orders' },
  MOST_REVIEWED,
  { id: RATING_ID, title: 'Rating', sortKey: OPEN_MODAL },
  NEWEST,
  { id: 6, title: PRICE_TITLES, sortKey: ['', `-${PRICE_KEY}`, PRICE_KEY] },
  BY_NAME,
];

const SEARCH: readonly SortOption[] = [
  FILTER,
  { id: 8, title: 'Relevan', sortKey: 'is_active_in_tavrine -total_orders' },
  { id: 2, title: 'Terlaris', sortKey: '-is_active_in_tavrine -total_orders' },
  { id: 3, title: 'Review', sortKey: 'most-review' },
  { id: RATING_ID, title: 'Rating', sortKey: BY_RATING_AND_COUNT },
  NEWEST,
  { id: 6, title: PRICE_TITLES, sortKey: ['', 'expensive', 'cheapest'] },
  { id: 7, title: NAME_TITLES, sortKey: ['', 'aToZ', 'zToA'] },
];

const CURATED: readonly SortOption[] = [
  FILTER,
  MOST_REVIEWED,
  { id: 8, title: 'Rating', sortKey: BY_RATING },
  { id: 5, title: 'Terbaru', sortKey: 'newest' },
  BY_NAME,
];

/** Hiding and ordering apply to the product-list table only. */
export interface SortSettings {
  type?: 'default' | 'searchFilter' | 'curatedFilter';
  isHideFilter?: boolean;
  isHideMostBougth?: boolean;
  isHideReview?: boolean;
  isHiderRating?: boolean;
  isHideNew?: boolean;
  isHidePriceSort?: boolean;
  isHideAlphabetSort?: boolean;
  /** Only these pills, in this order. */
  customReorderFilterById?: readonly number[];
  /** With any of these three the rating pill sorts instead of opening the filter. */
  isRatingSort?: boolean;
  isRatingSortShop?: boolean;
  isEgiftFilter?: boolean;
  /** A second press on the highlighted pill clears the sort. */
  isCanUnselect?: boolean;
}

const HIDDEN_BY: Record<number, keyof SortSettings> = {
  1: 'isHideFilter',
  2: 'isHideMostBougth',
  3: 'isHideReview',
  4: 'isHiderRating',
  5: 'isHideNew',
  6: 'isHidePriceSort',
  7: 'isHideAlphabetSort',
};

function ratingKey({ isEgiftFilter, isRatingSort, isRatingSortShop }: SortSettings) {
  if (isEgiftFilter) return BY_RATING_AND_COUNT;
  return isRatingSort || isRatingSortShop ? BY_RATING : OPEN_MODAL;
}

export function productListOptions(settings: SortSettings) {
  const shown = PRODUCT_LIST.filter(({ id }) => !(HIDDEN_BY[id] && settings[HIDDEN_BY[id]])).map((option) =>
    option.id === RATING_ID ? { ...option, sortKey: ratingKey(settings) } : option,
  );
  return (
    settings.customReorderFilterById?.flatMap((id) => shown.filter((option) => option.id === id)) ?? shown
  );
}

export function sortOptions(settings: SortSettings): readonly SortOption[] {
  if (settings.type === 'searchFilter') return SEARCH;
  return settings.type === 'curatedFilter' ? CURATED : productListOptions(settings);
}

export const opensFilter = ({ id }: SortOption, settings: SortSettings) =>
  id === FILTER_ID || (id === RATING_ID && ratingKey(settings) === OPEN_MODAL);

/** The highlighted pill, or null for none. */
export type Selection = { id: number; slot: number } | null;

export function pressSort(current: Selection, { id, sortKey }: SortOption, { isCanUnselect }: SortSettings) {
  const isCurrent = current?.id === id;
  const slot = isCycling(sortKey) ? nextSlot(isCurrent ? current.slot : 0) : 0;
  const isOff = isCycling(sortKey) ? slot === 0 : isCurrent && isCanUnselect;
  return isOff ? { selection: null, key: '' } : { selection: { id, slot }, key: atSlot(sortKey, slot) };
}
