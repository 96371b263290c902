import { publicApiService } from '@/services/publicApi';
import { request, submit } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure } from '@/types/api';
import type { ContactMember, PhoneBookEntry } from '@/types/referral';
import { removeDuplicateArrayByID } from '@/utils/lists';
import { showFailure } from '@/utils/toast';
import type { Account } from '../own/Account';

/** Inviting friends, and finding those who are members already. */
export class Invitations {
  sendEmailInvitationLoading = false;
  sendPhoneBookInvitationLoading = false;
  sendPhoneBookInvitationError: ApiFailure | null = null;
  updateShareLinkLoading = false;
  updateShareLinkError: ApiFailure | null = null;
  getAllUserByNumberLoading = false;
  getAllUserByNumberResponse: ContactMember[] | null = null;
  getAllUserByNumberError: ApiFailure | null = null;

  constructor(private readonly account: Account) {
    makeTopic(this);
  }

  sendEmailInvitation({ email }: { email: string }) {
    return submit(this, 'sendEmailInvitation', () => publicApiService.sendEmailInvitation(email));
  }

  sendEmailReInvitation({ email }: { email: string }) {
    return submit(this, 'sendEmailInvitation', () => publicApiService.sendEmailReInvitation(email));
  }

  sendPhoneBookInvitation({ data }: { data: PhoneBookEntry[] }) {
    return submit(this, 'sendPhoneBookInvitation', () => publicApiService.sendPhoneBookInvitation(data), {
      onFailure: showFailure,
    });
  }

  sendPhoneBookReInvitation({ data }: { data: PhoneBookEntry[] }) {
    return submit(this, 'sendPhoneBookInvitation', () => publicApiService.sendPhoneBookReInvitation(data));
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
}
