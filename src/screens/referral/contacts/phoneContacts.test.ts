import { allNumbers, isNamed, mobileContacts } from './phoneContacts';

const contact = (givenName: string, numbers: Record<string, string>) => ({
  recordID: givenName,
  givenName,
  middleName: '',
  familyName: 'Sari',
  phoneNumbers: Object.entries(numbers).map(([label, number]) => ({ label, number })),
});

test('only mobile numbers are invited, while every number is looked up', () => {
  const contacts = [
    contact('Wulan', { home: '021 100', mobile: '800-200' }),
    contact('Kantor', { work: '021 300' }),
    contact('Ayu', { mobile: '0800400' }),
  ];

  expect(mobileContacts(contacts)).toMatchObject([
    { name: 'Ayu Sari', mobile: '0800400' },
    { name: 'Wulan Sari', mobile: '800-200' },
  ]);
  expect(allNumbers(contacts)).toEqual(['021100', '800200', '021300', '0800400']);
});

test('a contact is found by the whole name that the list shows, in small letters, too', () => {
  const contacts = mobileContacts([contact('Ayu', { mobile: '1' }), contact('Wulan', { mobile: '2' })]);
  expect(contacts.filter((each) => isNamed(each, 'ayu s'))).toMatchObject([{ name: 'Ayu Sari' }]);
});
