import { Contact, ContactField } from 'expo-contacts';
import type { PhoneContact } from '@/types/device';
import { permissions } from './permissions';

// iOS gives a label either as its own constant or in the phone's language.
const MOBILE_LABEL = /mobile|iphone|seluler|ponsel|di động/i;

/** Every entry of the address book. Fails when the user does not allow it. */
export async function readContacts(): Promise<PhoneContact[]> {
  await permissions.request('READ_CONTACTS');
  const entries = await Contact.getAllDetails([
    ContactField.GIVEN_NAME,
    ContactField.MIDDLE_NAME,
    ContactField.FAMILY_NAME,
    ContactField.PHONES,
  ] as const);

  return entries.map(({ id, givenName, middleName, familyName, phones }) => ({
    recordID: id,
    givenName: givenName ?? '',
    middleName: middleName ?? '',
    familyName: familyName ?? '',
    phoneNumbers: (phones ?? []).flatMap(({ label, number }) =>
      number ? [{ label: MOBILE_LABEL.test(label ?? '') ? 'mobile' : (label ?? ''), number }] : [],
    ),
  }));
}
