import type { Brand, OriginEntry } from '@/types/brand';
import { sorting } from '@/utils/lists';

/** One entry for each country, sorted; of several brands from a country the last one speaks for it. */
export function originsOf(brands: Brand[]): OriginEntry[] {
  const byCountry = new Map<string, OriginEntry>();
  for (const { country, country_tag_id, flag } of brands) {
    if (country && country_tag_id) byCountry.set(country, { country, country_tag_id, flag });
  }
  return sorting([...byCountry.values()], 'country');
}
