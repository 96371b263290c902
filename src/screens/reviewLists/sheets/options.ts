import type { TextKey } from '@/i18n';
import type { ProductCombination } from '@/types/product';

export interface ReviewSortOption {
  id: string;
  title: TextKey;
  value: string;
}

export interface ReviewAgeGroupOption {
  id: string;
  title: string;
  /** The group's lowest age; 18 stands for "under 18" and 0 for every age. */
  value: number;
  range?: string;
}

/** One variant, or the row that stands for them all. */
export type ReviewVariation = ProductCombination | { _id?: undefined; title: string; value: '' };

export const MOST_RELEVANT: ReviewSortOption = {
  id: '1',
  title: 'Most Relevant',
  value: '-created_at -total_likes',
};

export const SORT_OPTIONS: ReviewSortOption[] = [
  MOST_RELEVANT,
  { id: '2', title: 'Most Helpful', value: '-total_likes' },
  { id: '3', title: 'Newest', value: '-created_at' },
  { id: '4', title: 'Oldest', value: 'created_at' },
];

const ageGroup = (id: string, range: string, value: number) => ({ id, title: `${range} th`, value, range });

export const AGE_GROUPS: ReviewAgeGroupOption[] = [
  { id: '1', title: 'all_age_group', value: 0 },
  ageGroup('2', '< 18', 18),
  ageGroup('3', '19 - 24', 19),
  ageGroup('4', '25 - 29', 25),
  ageGroup('5', '30 - 34', 30),
  ageGroup('6', '35 - 39', 35),
  ageGroup('7', '> 40', 40),
];
