import { API_KIVO_USER_INVITATION, API_USER_KIVO } from '@/config/endpoints';
import { make, repeatablePost } from '@/services/http/make';
import { read, readCount } from '@/services/http/read';
import type { ListQuery } from '@/types/api';
import type { ContactMember, PhoneBookEntry, ReferralInvite } from '@/types/referral';

const MY_REFERRAL = `${API_USER_KIVO}/me/referral`;

const inviteContacts = (contact: PhoneBookEntry[]) => make(API_KIVO_USER_INVITATION, { contact });

export const referral = {
  sendEmailInvitation: (email: string) => make(MY_REFERRAL, { email }),

  sendEmailReInvitation: (email: string) => make(API_KIVO_USER_INVITATION, { email }),

  updateShareLink: (link: string) =>
    repeatablePost(MY_REFERRAL, { link_invitation: link, is_share_link_invitation: true }),

  sendPhoneBookInvitation: inviteContacts,

  sendPhoneBookReInvitation: inviteContacts,

  getUserInvitation: (params: ListQuery) => read<ReferralInvite[]>(API_KIVO_USER_INVITATION, params),

  getUserInvitationCount: (params: ListQuery) => readCount(`${API_KIVO_USER_INVITATION}/count`, params),

  getAllUserByNumber: (phone_no: string[]) =>
    repeatablePost<ContactMember[]>(`${API_USER_KIVO}/contacts/relationship`, { phone_no }),
};
