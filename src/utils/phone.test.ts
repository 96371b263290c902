import {
  filterListPhoneNumber,
  formatedPhoneNumber,
  formatMaskPhone,
  formatPhoneNumber,
  formatPhoneNumberWithoutMask,
  separateCountryCode,
} from './phone';
import { phoneNumberLengthValidator } from './phoneLengths';

test.each([
  ['+62811000', '+62', '811000'],
  ['+971500000', '+971', '500000'],
  ['971500000', '971', '500000'],
  ['0900000', '+84', '0900000'],
])('%s splits into %s and %s', (number, countryCode, localNumber) => {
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
  expect([800123, '+62 800'].map(formatedPhoneNumber)).toEqual(['0800123', '62800']);
});

test('contacts one leading zero apart are the same, two apart are not', () => {
  const contacts = ['800-1', '008001', '9001', '09001', '8001'].map((phone) => ({ phone }));
  expect(filterListPhoneNumber(contacts)).toEqual({ filteredData: contacts.slice(0, 3), removedCount: 2 });
});
