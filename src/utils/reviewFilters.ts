import { getCurrentDate } from './dateUtils';

/** The field of a reviewer's profile that concern tags are matched against. */
export type TagsType = 'skin_types' | 'hair_types';

interface ConcernGroups {
  codes: string[];
  tagsType: TagsType;
}

const SKIN: ConcernGroups = { codes: ['jenis-kulit', 'kondisi-kulit'], tagsType: 'skin_types' };
const HAIR: ConcernGroups = { codes: ['kondisi-rambut', 'jenis-rambut'], tagsType: 'hair_types' };
const MAKEUP: ConcernGroups = { codes: ['jenis-kulit', 'undertone', 'warna-kulit'], tagsType: 'skin_types' };

const BY_CATEGORY = new Map([
  ['makeup', MAKEUP],
  ['skincare', SKIN],
  ['bath&body', SKIN],
  ['haircare', HAIR],
]);

// Without case and blanks: catalogs write both "Make Up" and "Makeup".
const groupsOf = (name?: string) => BY_CATEGORY.get(name?.toLowerCase().replace(/\s/g, '') ?? '');

/** The codes of the beauty-profile tag groups that matter for a product category. */
export const getBeautyTags = (category?: { name?: string } | null) =>
  (groupsOf(category?.name) ?? SKIN).codes;

/** The concerns that a category's reviews can be filtered by. Unlike `getBeautyTags`, it falls back to hair. */
export const concernGroupsOf = (categoryName?: string) => groupsOf(categoryName) ?? HAIR;

export const LIST_RATING = [5, 4, 3, 2, 1];

export const getRatingFilterValue = (rating: number, inclusive = false) =>
  inclusive ? { $gte: rating, $lte: rating + 0.999 } : { $gte: rating, $lt: rating + 0.999 };

/** The birth dates of an age group, which is named by its lowest age; 18 stands for "under 18". */
export function getAgeGroupFilterValue(group: number): { $gte?: string; $gt?: string; $lte?: string } {
  const now = getCurrentDate();
  const yearsAgo = (years: number) => now.subtract(years, 'year').toISOString();

  if (group === 18) return { $gte: yearsAgo(18) };
  if (group === 40) return { $lte: yearsAgo(40) };
  return { $gt: yearsAgo(group === 19 ? 25 : group + 5), $lte: yearsAgo(group) };
}

/** `star_value_for_money` is labelled "value for money". */
export const getRatingTypeList = <Rating>(
  averages: Record<string, Rating> | null | undefined,
  prefix = 'star_',
) =>
  Object.entries(averages ?? {}).map(([key, rating]) => ({
    rating,
    label: key.replace(prefix, '').replace(/_/g, ' '),
  }));
