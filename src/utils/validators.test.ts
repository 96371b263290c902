import { t } from '@/i18n';
import {
  emailValidator,
  referalTextValidator,
  textLengthValidator,
  textValidatorAlphaNumeric,
  userNameValidator,
  validatorLength,
} from './validators';

test.each([
  ['ayu.s@example.co.id', ''],
  ['', 'Data not filled in yet'],
  ['Ayu@example.com', 'Invalid Email'],
  ['a@example.com', 'Invalid Email'],
  ['ayu@mail.example.co.id', 'Invalid Email'],
])('the e-mail address "%s": "%s"', (address, message) => {
  expect(emailValidator(address)).toEqual({ status: message ? 'invalid' : '', message });
});

test.each([
  ['Ayu1', ''],
  ['a_', 'Username cannot use special characters'],
  ['ayu', 'Username minimal 4 karakter'],
  ['a'.repeat(17), 'Username maksimal 16 karakter'],
])('the user name "%s": "%s"', (name, message) => {
  expect(userNameValidator(name, 4, 16).message).toBe(message);
});

test.each([
  ['Ayu Sari', true, ''],
  ['Ayu Sari', false, 'Names can only use letters and numbers'],
  ['Ngọc', true, 'Names can only use letters and numbers'],
  ['A', true, 'Minimal 2 karakter'],
  ['Ayu Sari Dewi', true, 'Maksimal 8 karakter'],
])('the name "%s", blanks allowed %s: "%s"', (name, allowBlanks, message) => {
  expect(textValidatorAlphaNumeric(name, '', allowBlanks, 2, 8).message).toBe(message);
});

test("the caller's own messages and optional fields", () => {
  expect(emailValidator('ayu@example.com', true, 'Taken').message).toBe('Taken');
  expect(textLengthValidator('0800', 9, 14, 'Too short').message).toBe('Too short');
  expect(['', 'Ab-1_', 'a b'].map((code) => referalTextValidator(code).status)).toEqual(['', '', 'invalid']);
});

test.each([
  [0, false, ''],
  [149, false, 'REVIEW_MIN_LENGTH'],
  [500, true, ''],
  [501, false, 'REVIEW_MAX_LENGTH'],
])('a review of %i characters is valid: %s', (lengthCount, lengthValid, key) => {
  const lengthErrorMsg = key && t(key).replace('%s', '500');
  expect(validatorLength('a'.repeat(lengthCount))).toEqual({ lengthValid, lengthErrorMsg, lengthCount });
});
