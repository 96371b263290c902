import { matches } from '@/stores/profile/addresses/AddressBook';
import type { Address, AddressBody } from '@/types/address';
import { isFullRegion, type RegionPicks } from '../region/regionPicks';

/** All that a body holds, so that the form loses no field. `phone` holds the digits after the calling code. */
export type AddressDraft = Omit<Required<AddressBody>, keyof RegionPicks | 'address_from_map'> &
  Pick<AddressBody, 'address_from_map'> &
  RegionPicks;

export const POSTAL_CODE_LENGTH = 5;

export const EMPTY_DRAFT: AddressDraft = {
  name: '',
  contact_person: '',
  phone: '',
  street1: '',
  street2: '',
  postal_code: '',
  lat_long: '',
  is_default: false,
};

export function draftOf(address: Address, phone: string): AddressDraft {
  const { name, contact_person, country, province, city, district, street1, address_from_map } = address;
  const { street2 = '', postal_code = '', lat_long = '', is_default = false } = address;
  return {
    name,
    contact_person,
    country,
    province,
    city,
    district,
    street1,
    street2,
    postal_code,
    phone,
    lat_long,
    address_from_map,
    is_default,
  };
}

/** A pin holds only in the region that it was saved for. */
export const withoutPin = (draft: AddressDraft): AddressDraft => ({
  ...draft,
  lat_long: '',
  address_from_map: undefined,
});

/** Nothing until the region is complete. */
export const bodyOf = (draft: AddressDraft, phoneCode: string): AddressBody | undefined =>
  isFullRegion(draft) ? { ...draft, phone: phoneCode + draft.phone } : undefined;

export const isFilledIn = (draft: AddressDraft, inVietnam: boolean) =>
  [draft.name, draft.contact_person, draft.phone, draft.street1].every((text) => text?.trim()) &&
  isFullRegion(draft) &&
  (inVietnam || draft.postal_code.length >= POSTAL_CODE_LENGTH);

/** The main-address mark alone is no change, nor is the calling code of a number that was saved without one. */
export const differsFrom = (saved: Address, draft: AddressDraft, phoneCode: string) =>
  ![phoneCode + draft.phone, draft.phone].some((phone) => matches(saved, { ...draft, phone }));

export const regionText = (picks: RegionPicks) =>
  isFullRegion(picks)
    ? [
        picks.country.name === 'Vietnam' ? 'VN' : 'ID',
        picks.province.name,
        picks.city.name,
        picks.district.name,
      ].join(', ')
    : '';
