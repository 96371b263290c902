import type { Brand, BrandOrigin } from '@/types/brand';
import { groupFirstAlphabet } from './alphabet';
import { sorting } from './lists';

/** Groups by initial, "#" first and then from A to Z. */
export const letterIndex = <Item>(items: readonly Item[], field: keyof Item) =>
  sorting(groupFirstAlphabet(items, field), 'title');

/** One entry per country, sorted by its name; the last brand of a country gives the entry's values. */
export function brandOrigins(brands: readonly Brand[]) {
  const origins = new Map<string, BrandOrigin>();
  for (const { country, country_tag_id, flag } of brands) {
    if (country && country_tag_id) origins.set(country, { country, country_tag_id, flag });
  }
  return sorting([...origins.values()], 'country');
}
