import dayjs from 'dayjs';

/** The codes of the beauty-profile tag groups that matter for a product category. */
export function getBeautyTags(category?: { name?: string } | null) {
  const name = category?.name?.toLowerCase().replace(/\s/g, '');
  if (name === 'makeup') return ['jenis-kulit', 'undertone', 'warna-kulit'];
  if (name === 'haircare') return ['kondisi-rambut', 'jenis-rambut'];
  return ['jenis-kulit', 'kondisi-kulit'];
}

export const getRatingFilterValue = (rating: number, inclusive = false) =>
  inclusive ? { $gte: rating, $lte: rating + 0.999 } : { $gte: rating, $lt: rating + 0.999 };

/** The birth dates of an age group, which is named by its lowest age; 18 stands for "under 18". */
export function getAgeGroupFilterValue(group: number): { $gte?: string; $gt?: string; $lte?: string } {
  const now = dayjs();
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
