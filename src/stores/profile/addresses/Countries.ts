import { publicApiService } from '@/services/publicApi';
import { request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { CountryRecord, PhoneCountry } from '@/types/address';
import type { ApiFailure } from '@/types/api';
import { phoneNumberLengthValidator } from '@/utils/phoneLengths';
import type { OwnProfile } from '../own/OwnProfile';

/** A country whose mobile numbers cannot be checked is left out. */
const withPhoneRules = (countries: CountryRecord[] | null): PhoneCountry[] =>
  (countries ?? []).flatMap(({ phone_code, ...country }) => {
    if (!phone_code) return [];
    const detail = phoneNumberLengthValidator(phone_code);
    return detail ? [{ ...country, phone_code, detail }] : [];
  });

export class Countries {
  getCountryLoading = false;
  getCountryResponse: PhoneCountry[] | null = null;
  getCountryError: ApiFailure | null = null;
  getCountryFlagLoading = false;
  getCountryFlagResponse: PhoneCountry[] | null = null;
  getCountryFlagError: ApiFailure | null = null;

  constructor(private readonly own: OwnProfile) {
    makeTopic(this);
  }

  /** Without a name, the country of the user's own calling code. */
  getCountryData(name?: string) {
    const phone_code = this.own.getProfileResponse?.phone_code;
    const query = !name && phone_code ? { phone_code } : { name: name || 'Indonesia' };
    return request(this, 'getCountry', () => publicApiService.getCountry(query), { select: withPhoneRules });
  }

  getCountryFlagData() {
    return request(this, 'getCountryFlag', publicApiService.getCountryFlag, { select: withPhoneRules });
  }
}
