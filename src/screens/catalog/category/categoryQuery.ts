import type { Filter } from '@/types/api';
import type { Category, ConcernGroup } from '@/types/category';
import { getCurrentDate } from '@/utils/dateUtils';

const NEW_FOR_MONTHS = 3;

const CONCERN_GROUPS: [department: string, group: ConcernGroup][] = [
  ['hair-care', 'hair_type'],
  ['skin-care', 'skin_type'],
  ['makeup', 'skin_type_and_concern'],
];

/** What the user, or the kind of page, has added to the category's own condition. */
export interface Narrowing {
  conditions: Filter;
  sort: string;
  concernIds: string[];
}

export const concernGroupOf = (departmentSlug = '') =>
  CONCERN_GROUPS.findLast(([department]) => departmentSlug.includes(department))?.[1];

export function initialNarrowing(
  isNewArrival: boolean,
  isVietnam: boolean,
  now = getCurrentDate().toDate(),
): Narrowing {
  const plain = { conditions: {}, sort: '-created_at', concernIds: [] };
  if (!isNewArrival) return plain;
  if (isVietnam) return { ...plain, sort: '-active_for_tavrine_vn_at' };

  const since = new Date(now);
  since.setMonth(since.getMonth() - NEW_FOR_MONTHS);
  return { ...plain, conditions: { created_at: { $gt: since.toISOString().slice(0, 10) } } };
}

/** A promotion holds the products of its category and those of its tags. */
export function promotionCondition(record: Category | null, slug: string): Filter {
  const tagIds = record?.product_tags?.map(({ my_kivo_sql_id }) => my_kivo_sql_id) ?? [];
  const category = record ? { 'categories.id': record._id } : { 'categories.slug': slug };
  return { $or: [category, { 'tags.my_kivo_sql_id': { $in: tagIds } }] };
}

export function categoryQuery(
  { categoryId, promotion }: { categoryId?: string; promotion?: Filter },
  { conditions, sort, concernIds }: Narrowing,
) {
  const filter: Filter = {
    ...(categoryId && { 'categories.id': categoryId }),
    // This list asks by the Indonesian flag in both markets.
    is_active_in_tavrine: true,
    ...conditions,
    ...promotion,
    ...(concernIds.length > 0 && { 'tags.id': { $in: concernIds } }),
  };
  return { filter, sort };
}
