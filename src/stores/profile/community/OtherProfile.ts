import { publicApiService } from '@/services/publicApi';
import { request } from '@/stores/core/request';
import { revokeTickets } from '@/stores/core/tickets';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure } from '@/types/api';
import type { UserProfile } from '@/types/profile';
import { ProfileCollections } from './ProfileCollections';
import { ProfileFeeds } from './ProfileFeeds';
import { ProfileReviews } from './ProfileReviews';

/** Another user's page: who she is and what she has shared. */
export class OtherProfile {
  readonly feeds = new ProfileFeeds();
  readonly reviews = new ProfileReviews();
  readonly collections = new ProfileCollections();

  getUserProfileLoading = false;
  /** Partial, because the app may mark a user as blocked before the profile has arrived. */
  getUserProfileResponse: Partial<UserProfile> | null = null;
  getUserProfileError: ApiFailure | null = null;

  constructor() {
    makeTopic(this);
  }

  /** `quiet` loads without the loading flag; `reset` first drops the profile on show. */
  getUserProfile(userName: string, { quiet = false, reset = true } = {}) {
    if (reset) this.getUserProfileResponse = null;
    const outcome = request(this, 'getUserProfile', () => publicApiService.getProfile(userName), {
      select: (profile: UserProfile | null): Partial<UserProfile> => {
        if (!profile?._id) throw new Error('The profile service answered without the profile');
        // A page knows its own record by this name.
        return { ...profile, user_name: profile.user_name || userName };
      },
    });
    if (quiet) this.getUserProfileLoading = false;
    return outcome;
  }

  modifyUserProfileStatic(fields: Partial<UserProfile>) {
    this.getUserProfileResponse = { ...this.getUserProfileResponse, ...fields };
  }

  resetUserProfileResponse() {
    revokeTickets(this);
    this.getUserProfileLoading = false;
    this.getUserProfileResponse = null;
  }
}
