import { publicApiService } from '@/services/publicApi';
import { type Counted, withTotal } from '@/stores/core/inTurn';
import { type Page, Pager } from '@/stores/core/Pager';
import { reload } from '@/stores/core/pagers';
import type { Outcome } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { Filter } from '@/types/api';
import type { ReferralInvite } from '@/types/referral';
import { currentSession } from '@/utils/session';
import type { OwnProfile } from '../own/OwnProfile';

/** The page and the count are kept together, so neither shows without the other. */
function fetchCounted(filter: Filter, page: Page) {
  const query = { sort: '-created_at', filter: JSON.stringify(filter), ...(page.skip > 0 && page) };
  return withTotal(
    () => publicApiService.getUserInvitation(query),
    () => publicApiService.getUserInvitationCount(query),
  );
}

const invitationPager = (condition: Filter) =>
  new Pager<ReferralInvite, string, Counted<ReferralInvite>>({
    fetchPage: (invited_by, page) => fetchCounted({ invited_by, ...condition }, page),
    select: (page) => page,
    limit: 10,
  });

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

  get joinedCount() {
    return (this.complete.total ?? 0) + (this.notComplete.total ?? 0);
  }

  get invitedCount() {
    return (this.viaEmail.total ?? 0) + (this.viaPhoneNumber.total ?? 0);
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
    return reload(pager, inviter);
  }
}
