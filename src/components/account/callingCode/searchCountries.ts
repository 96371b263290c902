import type { PhoneCountry } from '@/types/address';

type Searchable = Pick<PhoneCountry, 'name' | 'phone_code'>;

export const searchCountries = <Country extends Searchable>(countries: Country[], keyword: string) =>
  countries.filter(
    ({ name, phone_code }) =>
      name?.toLowerCase().includes(keyword.toLowerCase()) || phone_code.includes(keyword),
  );
