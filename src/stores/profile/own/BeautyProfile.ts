import { publicApiService } from '@/services/publicApi';
import { afterChange } from '@/stores/core/afterChange';
import { request, submit } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure } from '@/types/api';
import type { BeautyTagGroup, ChosenTagGroup } from '@/types/beauty';
import type { UserProfile } from '@/types/profile';
import { PLATFORM_NAME } from '@/utils/platformName';
import { showFailure } from '@/utils/toast';

/** The tags and interests the signed-in user has chosen. */
export class BeautyProfile {
  getBeautyProfileLoading = false;
  getBeautyProfileResponse: BeautyTagGroup[] | null = null;
  getBeautyProfileError: ApiFailure | null = null;
  getMyInterestLoading = false;
  /** User records; the first one's `interest` is the signed-in user's. */
  getMyInterestResponse: Pick<UserProfile, '_id' | 'interest'>[] | null = null;
  getMyInterestError: ApiFailure | null = null;
  postEditBeautyProfileLoading = false;
  postEditBeautyProfileResponse: UserProfile | null = null;
  postEditBeautyProfileError: ApiFailure | null = null;
  postInterestProfileLoading = false;
  postInterestProfileResponse: UserProfile | null = null;
  postInterestProfileError: ApiFailure | null = null;

  constructor() {
    makeTopic(this);
  }

  getBeautyProfileData(user: { _id: string }) {
    const read = afterChange(
      () => this.postEditBeautyProfileLoading,
      () => publicApiService.getBeautyProfile(user),
    );
    return request(this, 'getBeautyProfile', read, { select: (groups) => groups ?? [] });
  }

  getMyInterestData(user: { _id: string }) {
    const read = afterChange(
      () => this.postInterestProfileLoading,
      () => publicApiService.getMyInterest(user),
    );
    return request(this, 'getMyInterest', read, { select: (users) => users ?? [] });
  }

  postEditBeautyProfileData(choice: { beauty: ChosenTagGroup[] }) {
    const post = () => publicApiService.postEditBeautyProfile(choice, PLATFORM_NAME);
    return submit(this, 'postEditBeautyProfile', post, { onFailure: showFailure });
  }

  postInterestProfileData(choice: { interest: ChosenTagGroup[] }) {
    const post = () => publicApiService.postInterestProfile(choice, PLATFORM_NAME);
    return submit(this, 'postInterestProfile', post, { onFailure: showFailure });
  }
}
