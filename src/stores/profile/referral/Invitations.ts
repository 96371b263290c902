import { publicApiService } from '@/services/publicApi';
import { orFindOut } from '@/stores/core/orFindOut';
import { type Outcome, request, submit } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure, Made } from '@/types/api';
import type { ContactMember, PhoneBookEntry, ReferralInvite } from '@/types/referral';
import { removeDuplicateArrayByID } from '@/utils/lists';
import { showFailure } from '@/utils/toast';
import type { Account } from '../own/Account';
import type { InvitationLists } from './InvitationLists';

/** Changes whenever the invitation is sent again. */
const sendingOf = ({ _id, reinvited_count = 0 }: ReferralInvite) => `${_id} ${reinvited_count}`;

type Load = () => Promise<Outcome<ReferralInvite[]>>;

/** Loads a list that shows the newest first, and finds in it what has been sent since. */
const findSent = (
  earlier: ReferralInvite[],
  load: Load,
  isMeant: (invitation: ReferralInvite) => boolean,
) => {
  const before = new Set(earlier.map(sendingOf));
  return async () => {
    const look = await load();
    const newest = look.status === 'fulfilled' ? look.data : [];
    const data = newest.find((invitation) => isMeant(invitation) && !before.has(sendingOf(invitation)));
    return data && { data };
  };
};

/** Inviting friends, and finding those who are members already. */
export class Invitations {
  sendEmailInvitationLoading = false;
  sendEmailInvitationError: ApiFailure | null = null;
  sendPhoneBookInvitationLoading = false;
  sendPhoneBookInvitationError: ApiFailure | null = null;
  updateShareLinkLoading = false;
  updateShareLinkError: ApiFailure | null = null;
  getAllUserByNumberLoading = false;
  getAllUserByNumberResponse: ContactMember[] | null = null;
  getAllUserByNumberError: ApiFailure | null = null;

  constructor(
    private readonly account: Account,
    private readonly lists: InvitationLists,
  ) {
    makeTopic(this);
  }

  sendEmailInvitation({ email }: { email: string }) {
    return this.inviteByEmail(email, publicApiService.sendEmailInvitation);
  }

  sendEmailReInvitation({ email }: { email: string }) {
    return this.inviteByEmail(email, publicApiService.sendEmailReInvitation);
  }

  sendPhoneBookInvitation({ data }: { data: PhoneBookEntry[] }) {
    const send = this.recording(data, publicApiService.sendPhoneBookInvitation);
    return submit(this, 'sendPhoneBookInvitation', send, { onFailure: showFailure });
  }

  sendPhoneBookReInvitation({ data }: { data: PhoneBookEntry[] }) {
    const send = this.recording(data, publicApiService.sendPhoneBookReInvitation);
    return submit(this, 'sendPhoneBookInvitation', send);
  }

  /** Records that the user has shared the referral link. */
  updateShareLink() {
    return submit(this, 'updateShareLink', () => {
      const link = this.account.userProfileData?.referral_url;
      if (!link) throw new Error('The referral link has not loaded');
      return publicApiService.updateShareLink(link);
    });
  }

  getAllUserByNumber(phoneNumbers: string[]) {
    return request(this, 'getAllUserByNumber', () => publicApiService.getAllUserByNumber(phoneNumbers), {
      about: phoneNumbers,
      select: (members) => removeDuplicateArrayByID(members ?? []),
    });
  }

  private inviteByEmail(address: string, send: (email: string) => Promise<Made<unknown>>) {
    const { viaEmail, getViaEmailInvitations } = this.lists;
    const isMeant = ({ email }: ReferralInvite) => email?.toLowerCase() === address.toLowerCase();
    const invite = orFindOut<unknown>(
      () => send(address),
      findSent(viaEmail.items, getViaEmailInvitations, isMeant),
      this.sendEmailInvitationError,
    );
    return submit(this, 'sendEmailInvitation', invite);
  }

  private recording(friends: PhoneBookEntry[], send: (contact: PhoneBookEntry[]) => Promise<Made<unknown>>) {
    const { viaPhoneNumber, getViaPhoneNumberInvitations } = this.lists;
    const isMeant = (invitation: ReferralInvite) => friends.some(({ phone }) => phone === invitation.phone);
    return orFindOut<unknown>(
      () => send(friends),
      findSent(viaPhoneNumber.items, getViaPhoneNumberInvitations, isMeant),
      this.sendPhoneBookInvitationError,
    );
  }
}
