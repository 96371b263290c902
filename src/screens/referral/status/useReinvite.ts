import { useStores } from '@/stores/useStores';
import type { ReferralInvite } from '@/types/referral';
import { formatedPhoneNumber } from '@/utils/phone';
import { reportEmailInvitation } from '../reportEmailInvitation';
import { invitationText, sendSMS } from '../sms';
import { useReferralLink } from '../useReferralLink';

/** For an observer. One at a time: a double tap would use up two of the friend's three reminders. */
export function useReinvite() {
  const { invitations, invitationLists } = useStores().profileStore;
  const { withLink, isWaiting } = useReferralLink();

  async function byEmail({ email = '' }: ReferralInvite) {
    if (invitations.sendEmailInvitationLoading) return;
    if (reportEmailInvitation(await invitations.sendEmailReInvitation({ email })))
      void invitationLists.getViaEmailInvitations();
  }

  const bySms = ({ name = '', phone: stored = '' }: ReferralInvite) =>
    withLink(async (link) => {
      if (invitations.sendPhoneBookInvitationLoading) return;
      const phone = formatedPhoneNumber(stored);
      // The reminder is in Indonesian in both markets.
      sendSMS(invitationText('id', link, name), [phone]);
      const { status } = await invitations.sendPhoneBookReInvitation({ data: [{ phone, name }] });
      if (status === 'fulfilled') void invitationLists.getViaPhoneNumberInvitations();
    });

  const isBusy =
    isWaiting || invitations.sendEmailInvitationLoading || invitations.sendPhoneBookInvitationLoading;
  return { byEmail, bySms, isBusy };
}
