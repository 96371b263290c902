import {
  filterListPhoneNumber,
  formatedPhoneNumber,
  formatMaskPhone,
  formatPhoneNumber,
  formatPhoneNumberWithoutMask,
  localNumberIn,
  separateCountryCode,
} from './phone';
import { phoneNumberLengthValidator } from './phoneLengths';
import { bindSession } from './session';

// Behind a calling code, a number that keeps its leading zero reaches nobody.
test.each([
  ['+62', '81234567890', ['081234567890', '+62 812-3456-7890', '+62 (0)812.3456.7890', '6281234567890']],
  ['+84', '901234567', ['0901234567', '090 123 45 67', '+84 90 123 45 67', '84901234567']],
  ['+84', '841234567', ['0841234567', '841234567']],
  ['+81', '9012345678', ['090-1234-5678', '+81 90 1234 5678']],
  ['+62', '812', ['0812', '+62812']],
  ['+62', '', ['', '0', '+62']],
])('behind %s it is %p, however it was typed or pasted', (callingCode, local, texts) => {
  for (const text of [local, ...texts]) expect(localNumberIn(text, callingCode)).toBe(local);
});

test.each([
  ['+62811000', '+62', '811000'],
  ['+62081234567890', '+62', '81234567890'],
  ['+821012345678', '+82', '1012345678'],
  ['+971500000', '+971', '500000'],
  ['971500000000', '+971', '500000000'],
  ['971234567', '+84', '971234567'],
  ['0900000', '+84', '900000'],
])('the saved %s splits into %s and %s', (number, countryCode, localNumber) => {
  expect(separateCountryCode(number, '+84')).toEqual({ countryCode, localNumber });
});

test('mobile lengths come from the main region of a calling code', () => {
  expect(phoneNumberLengthValidator()).toEqual({
    country_code: '62',
    region_code: 'ID',
    min_length: 9,
    max_length: 12,
  });
  expect(phoneNumberLengthValidator('+84')).toMatchObject({
    region_code: 'VN',
    min_length: 9,
    max_length: 9,
  });
  expect(phoneNumberLengthValidator('+1')).toMatchObject({ region_code: 'US', max_length: 10 });
  expect(phoneNumberLengthValidator('+999')).toBeNull();
});

test('display forms', () => {
  expect(formatMaskPhone('+62 800-0000-1 23')).toBe('****-****-*123');
  expect(formatPhoneNumber('0800000123')).toBe('***-****-*123');
  expect(['0800 0000 0123', '0800', '-'].map(formatPhoneNumberWithoutMask)).toEqual([
    '0800-0000-0123',
    '0800--',
    '',
  ]);
});

test.each([
  ['Indonesia', [800123, '+62 812-3456', '0812', '+1 415 555'], ['0800123', '08123456', '0812', '1415555']],
  // Their code begins with an "8" of its own.
  ['Vietnam', ['+84 90 123 45 67', '84901234567'], ['0901234567', '0901234567']],
] as const)('in %s, %j are dialled as %j', (country, numbers, dialled) => {
  bindSession({ country, user: null, authenticated: false, language: null });
  expect(numbers.map(formatedPhoneNumber)).toEqual(dialled);
});

test('contacts one leading zero apart are the same, two apart are not', () => {
  const contacts = ['800-1', '008001', '9001', '09001', '8001'].map((phone) => ({ phone }));
  expect(filterListPhoneNumber(contacts)).toEqual({ filteredData: contacts.slice(0, 3), removedCount: 2 });
});
