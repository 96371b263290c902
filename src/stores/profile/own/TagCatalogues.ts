import { publicApiService } from '@/services/publicApi';
import { request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure } from '@/types/api';
import type { BeautyTagGroup } from '@/types/beauty';

/** The tags and interests there are to choose from. */
export class TagCatalogues {
  getListBeautyProfileLoading = false;
  getListBeautyProfileResponse: BeautyTagGroup[] | null = null;
  getListBeautyProfileError: ApiFailure | null = null;
  getListMyInterestProfileLoading = false;
  getListMyInterestProfileResponse: BeautyTagGroup[] | null = null;
  getListMyInterestProfileError: ApiFailure | null = null;

  constructor() {
    makeTopic(this);
  }

  getListBeautyProfileData() {
    return request(this, 'getListBeautyProfile', publicApiService.getListBeautyProfile);
  }

  getListMyInterestProfileData() {
    return request(this, 'getListMyInterestProfile', publicApiService.getListMyInterestProfile);
  }
}
