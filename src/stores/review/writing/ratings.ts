import type { AspectRatings, AspectScores } from '@/types/review';

export type RatingType = keyof AspectRatings;

const PREFIX = 'is_star_';

export const isRatingType = (type: string): type is RatingType => type.startsWith(PREFIX);

/** The translation key of an aspect's name. */
export const aspectWords = (type: RatingType) => type.slice(PREFIX.length).replaceAll('_', ' ');

export const scoreIn = (review: AspectScores | null, type: RatingType) =>
  review?.[`star_${type.slice(PREFIX.length)}`] ?? 0;

/** As a review keeps them. */
export const scoresOf = (ratings: AspectRatings): AspectScores =>
  Object.fromEntries(Object.entries(ratings).map(([type, stars]) => [type.replace('is_', ''), stars]));

/** Tapping the highest filled star takes it away, but never the last one. */
export const afterTap = (value: number, star: number) => (star === value ? Math.max(1, value - 1) : star);

/** The mean; zero until every aspect has stars. */
export function generateRemarks(ratings: AspectRatings) {
  const values = Object.values(ratings);
  if (values.length === 0 || !values.every(Boolean)) return 0;
  return values.reduce<number>((sum, value = 0) => sum + value, 0) / values.length;
}

export const generateRatingRemarks = (mean: number) => (mean >= 1 ? `RATING_REMARK_${Math.floor(mean)}` : '');
