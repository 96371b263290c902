import { searchCountries } from './callingCode/searchCountries';
import { domainsFor } from './fields/fieldRules';
import {
  changedNumberMessage,
  mayLookUp,
  passwordResetNumber,
  regionalLengthMessage,
  registrationNumber,
  strictNumber,
} from './phone/phoneRules';

test('each phone field treats a leading zero in its own way', () => {
  expect(['', '812', '0812', '+62812'].map(strictNumber)).toEqual(['', '812', undefined, undefined]);
  expect(['0812', '00812'].map((text) => passwordResetNumber(text, false))).toEqual(['812', undefined]);
  expect(passwordResetNumber('0900', true)).toBe('0900');
  expect(['+62', '+84'].map((code) => registrationNumber('0812', code))).toEqual(['812', '0812']);
  expect(changedNumberMessage('081200000')).toBe('');
});

test('phone lengths', () => {
  expect([7, 8, 14, 15].map((length) => mayLookUp('8'.repeat(length)))).toEqual([false, true, true, false]);
  expect(['81200000', '81200000x'].map(changedNumberMessage)).not.toContain('');
  expect(
    ['81234', '81200000001', '8120000000123'].map((number) => regionalLengthMessage(number, '+62')),
  ).toEqual(['Nomor Handphone minimal 9 angka', '', 'Nomor Handphone maksimal 12 angka']);
});

test('domains are offered only right after the at sign of a longer text', () => {
  expect(['ab@', 'abc@', 'abc@g'].map((text) => domainsFor(text).length)).toEqual([0, 4, 0]);
});

test('countries are found by name in any case, or by code', () => {
  const countries = [
    { name: 'Indonesia', phone_code: '+62' },
    { name: 'Thailand', phone_code: '+66' },
  ];
  expect(['INDO', '62', '+6', 'x'].map((text) => searchCountries(countries, text).length)).toEqual([
    1, 1, 2, 0,
  ]);
});
