import { publicApiService } from '@/services/publicApi';
import { request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { Region } from '@/types/address';
import type { ApiFailure } from '@/types/api';

/** Each level holds its last answer, so a picker reloads the levels below a changed choice. */
export class Regions {
  /** For the profile form. */
  getProvinceLoading = false;
  getProvinceResponse: Region[] | null = null;
  getProvinceError: ApiFailure | null = null;
  /** For the address form. */
  getProvinsiAddLoading = false;
  getProvinsiAddResponse: Region[] | null = null;
  getProvinsiAddError: ApiFailure | null = null;
  getCitiesLoading = false;
  getCitiesResponse: Region[] | null = null;
  getCitiesError: ApiFailure | null = null;
  getDistrictLoading = false;
  getDistrictResponse: Region[] | null = null;
  getDistrictError: ApiFailure | null = null;

  constructor() {
    makeTopic(this);
  }

  getProvinceData(countryId?: string) {
    const country = countryId ? { country_id: countryId } : {};
    return request(this, 'getProvince', () => publicApiService.getProvince(country), { about: country });
  }

  getProvinsiAddData(country: { _id: string }) {
    return request(this, 'getProvinsiAdd', () => publicApiService.getProvinsiAdd(country));
  }

  getCitiesData(province: { provinceId: string }) {
    return request(this, 'getCities', () => publicApiService.getCities(province), { about: province });
  }

  getDistrictData(city: { _id: string }) {
    return request(this, 'getDistrict', () => publicApiService.getDistrict(city));
  }
}
