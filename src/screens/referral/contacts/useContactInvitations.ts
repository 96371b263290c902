import { useNavigation } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { useStores } from '@/stores/useStores';
import type { PhoneContact } from '@/types/device';
import { toggled } from '@/utils/lists';
import { formatedPhoneNumber } from '@/utils/phone';
import { isVietnam } from '@/utils/session';
import { invitationText, sendSMS } from '../sms';
import { useReferralLink } from '../useReferralLink';
import { allNumbers, loadContacts, type MobileContact, mobileContacts } from './phoneContacts';

/** For an observer. */
export function useContactInvitations() {
  const navigation = useNavigation();
  const { invitations, invitationLists } = useStores().profileStore;
  const { withLink, isWaiting } = useReferralLink();
  const [addressBook, setAddressBook] = useState<PhoneContact[] | null>(null);
  const [listSelected, setListSelected] = useState<MobileContact[]>([]);
  const contacts = useMemo(() => addressBook && mobileContacts(addressBook), [addressBook]);

  useEffect(() => {
    void loadContacts().then(setAddressBook);
    // They tell a record whose answer gets lost from an earlier one of the same friend.
    if (!invitationLists.viaPhoneNumber.loaded) void invitationLists.getViaPhoneNumberInvitations();
  }, [invitationLists]);

  const toggle = (contact: MobileContact) => setListSelected((held) => toggled(held, contact));

  const invite = (friends: MobileContact[]) =>
    withLink((link) => {
      const name = friends.length === 1 ? friends[0]?.name : undefined;
      sendSMS(
        invitationText(isVietnam() ? 'vn' : 'id', link, name),
        friends.map(({ mobile }) => mobile),
      );
    });

  /** The composer never tells whom it reached, so the selection is what counts as invited. */
  async function recordAndContinue() {
    if (invitations.sendPhoneBookInvitationLoading) return;
    const data = listSelected.map(({ mobile, name }) => ({ phone: formatedPhoneNumber(mobile), name }));
    const { status } = await invitations.sendPhoneBookInvitation({ data });
    if (status === 'fulfilled' && navigation.isFocused())
      navigation.navigate('CheckYourContactStepTwoScreen', { listNumber: allNumbers(addressBook ?? []) });
  }

  return {
    contacts,
    listSelected,
    toggle,
    invite,
    recordAndContinue,
    isBusy: isWaiting || invitations.sendPhoneBookInvitationLoading,
  };
}
