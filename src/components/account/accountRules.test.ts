import { searchCountries } from './callingCode/searchCountries';
import { domainsFor } from './fields/fieldRules';
import { changedNumberMessage, mayLookUp, regionalLengthMessage } from './phone/phoneRules';

test('phone lengths', () => {
  expect([7, 8, 14, 15].map((length) => mayLookUp('8'.repeat(length)))).toEqual([false, true, true, false]);
  expect(['81200000', '812000000'].map((number) => changedNumberMessage(number) === '')).toEqual([
    false,
    true,
  ]);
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
