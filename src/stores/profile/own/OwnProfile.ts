import { publicApiService } from '@/services/publicApi';
import { type Outcome, request } from '@/stores/core/request';
import { revokeTickets } from '@/stores/core/tickets';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure } from '@/types/api';
import type { UserProfile } from '@/types/profile';
import { textAt } from '@/utils/records';
import { withPhoneCode } from './phoneCode';

export class OwnProfile {
  /** The user name of the last own profile that loaded. */
  userName = '';
  getProfileLoading = false;
  getProfileResponse: UserProfile | null = null;
  getProfileError: ApiFailure | null = null;
  /** The record came by its user name, and not with an account or a sign-in. */
  hasLoaded = false;
  private isOutdated = false;

  constructor() {
    makeTopic(this);
  }

  get profileNotCompleted() {
    return textAt(this.getProfileError?.data, 'errorCode') === 'MISSING_PARAMETER';
  }

  /** What a form may start from: not the record before a change, unless the back end has none to give yet. */
  get currentProfile() {
    return this.isOutdated && !this.profileNotCompleted ? null : this.getProfileResponse;
  }

  /** The profile has been changed. The record stays on show until it is loaded again. */
  expire() {
    revokeTickets(this);
    this.getProfileLoading = false;
    this.getProfileError = null;
    this.isOutdated = true;
  }

  /** A record with an `_id` becomes the own profile at once; anything else is loaded by its user name. */
  async getProfileUserData(user: string | Partial<UserProfile>): Promise<Outcome<UserProfile>> {
    if (typeof user === 'string') return this.refresh(user);
    return user._id ? this.adopt({ ...user, _id: user._id }) : this.refresh(user.user_name ?? '');
  }

  refresh(userName: string) {
    return request(this, 'getProfile', () => publicApiService.getProfile(userName), {
      select: withPhoneCode,
      onSuccess: (profile) => {
        this.hasLoaded = true;
        this.isOutdated = false;
        this.rememberName(profile);
      },
    });
  }

  private adopt(record: UserProfile): Outcome<UserProfile> {
    const profile = withPhoneCode(record);
    revokeTickets(this);
    this.getProfileLoading = false;
    this.getProfileError = null;
    this.getProfileResponse = profile;
    this.rememberName(profile);
    return { status: 'fulfilled', data: profile };
  }

  private rememberName({ user_name = '' }: UserProfile) {
    this.userName = user_name;
  }
}
