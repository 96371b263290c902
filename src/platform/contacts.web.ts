import type * as Phone from './contacts';
import { type PreviewAnswers, previewBridge } from './previewBridge';
import { previewAllows, previewPrompt } from './previewPermissions';

// No operator issues numbers that begin 0800 0.
const ADDRESS_BOOK: PreviewAnswers['contacts'] = [
  'Ayu Lestari',
  'Bunga Maharani',
  'Citra Wulandari',
  'Dimas Saputra',
  'Intan Permata',
  'Linh Trần',
  'Mai Nguyễn',
  'Sekar Arum',
].map((name, index) => {
  const [givenName = '', familyName] = name.split(' ');
  return { givenName, familyName, numbers: [`08000000010${index}`] };
});

export const readContacts: typeof Phone.readContacts = async () => {
  previewPrompt('contacts');
  if (!previewAllows('contacts')) throw new Error('Reading contacts is not allowed');

  return (previewBridge.answers.contacts ?? ADDRESS_BOOK).map(
    ({ givenName, familyName = '', numbers }, index) => ({
      recordID: String(index + 1),
      givenName,
      middleName: '',
      familyName,
      phoneNumbers: numbers.map((number) => ({ label: 'mobile', number })),
    }),
  );
};
