import { publicApiService } from '@/services/publicApi';
import { Pager } from '@/stores/core/Pager';
import type { Outcome } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { Filter } from '@/types/api';
import type { ReferralInvite } from '@/types/referral';
import { currentSession } from '@/utils/session';
import type { OwnProfile } from '../own/OwnProfile';

const invitationPager = (condition: Filter) => {
  const queryOf = (invited_by: string) => ({
    sort: '-created_at',
    filter: JSON.stringify({ invited_by, ...condition }),
  });
  return new Pager<ReferralInvite, string>({
    fetchPage: (userId, page) =>
      publicApiService.getUserInvitation({ ...queryOf(userId), ...(page.skip > 0 && page) }),
    count: (userId) => publicApiService.getUserInvitationCount(queryOf(userId)),
    limit: 10,
  });
};

const sumOf = (one: number | null, other: number | null) =>
  one === null || other === null ? null : one + other;

export type InvitationPager = ReturnType<typeof invitationPager>;

/** The user's invitations by how far each friend has come. A pager's `total` is its list's count. */
export class InvitationLists {
  readonly complete = invitationPager({
    is_registered: true,
    is_completed_profile: true,
    is_verified_phone: true,
  });
  readonly notComplete = invitationPager({
    is_registered: true,
    $or: [
      { is_completed_profile: false, is_verified_phone: false },
      { is_completed_profile: true, is_verified_phone: false },
      { is_completed_profile: false, is_verified_phone: true },
    ],
  });
  readonly viaEmail = invitationPager({ is_registered: false, invitation_mode: 'email' });
  readonly viaPhoneNumber = invitationPager({ is_registered: false, invitation_mode: 'phone' });

  constructor(private readonly own: OwnProfile) {
    makeTopic(this);
  }

  /** Null until both of its lists have been counted; so is `invitedCount`. */
  get joinedCount() {
    return sumOf(this.complete.total, this.notComplete.total);
  }

  get invitedCount() {
    return sumOf(this.viaEmail.total, this.viaPhoneNumber.total);
  }

  getCompleteUserInvitations() {
    return this.firstPage(this.complete);
  }

  getNotCompleteUserInvitations() {
    return this.firstPage(this.notComplete);
  }

  getViaEmailInvitations() {
    return this.firstPage(this.viaEmail);
  }

  getViaPhoneNumberInvitations() {
    return this.firstPage(this.viaPhoneNumber);
  }

  /** A list that is already on show stays, with its count, until the new page arrives. */
  private async firstPage(pager: InvitationPager): Promise<Outcome<ReferralInvite[]>> {
    const inviter = this.own.getProfileResponse?._id ?? currentSession().user?._id;
    if (!inviter) return { status: 'ignored' };
    return pager.load(inviter);
  }
}
