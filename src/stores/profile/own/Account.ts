import { publicApiService } from '@/services/publicApi';
import { request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure } from '@/types/api';
import type { UserAccount } from '@/types/profile';

export class Account {
  isFetchingUserProfileData = false;
  userProfileData: UserAccount | null = null;
  userProfileError: ApiFailure | null = null;
  /** The same record, loaded apart for the reminder to complete the beauty profile. */
  userBeautyProfileData: UserAccount | null = null;

  constructor() {
    makeTopic(this);
  }

  fetchUserProfileData() {
    return request(
      this,
      { loading: 'isFetchingUserProfileData', response: 'userProfileData', error: 'userProfileError' },
      publicApiService.fetchUserProfileData,
    );
  }

  getBeautyProfileDetails() {
    return request(this, { response: 'userBeautyProfileData' }, publicApiService.getBeautyProfileDetails);
  }
}
