import type { Brand, OriginEntry } from '@/types/brand';
import type { BrandChoice } from '@/types/filters';
import { toggled } from '@/utils/lists';
import { orNull } from '../filterState';

// The stores rebuild their lists as copies, so records are told apart by id.
export const toggleBrand = ({ brandId }: BrandChoice, brand: Brand) => ({
  brandId: orNull(toggled(brandId ?? [], brand, ({ _id }) => _id)),
});

export const toggleOrigin = ({ countryId }: BrandChoice, origin: OriginEntry) => ({
  countryId: orNull(toggled(countryId ?? [], origin, ({ country_tag_id }) => country_tag_id)),
});

export interface Narrowing {
  by: 'keyword' | 'letter';
  /** Empty for the whole list. */
  text: string;
}

export function matches(name: string, { by, text }: Narrowing) {
  if (by === 'keyword') return name.toLowerCase().includes(text.toLowerCase());
  return text === '#' ? /^[^a-z ]/i.test(name) : name.toLowerCase().startsWith(text.toLowerCase());
}
