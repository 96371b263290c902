import { emailReceiverErrorValidator, phoneNumberValidator } from './recipientRules';

test.each([
  ['ayu.s-w_1@mail.co.id', true],
  ['', false],
  ['ayu..s@mail.com', false],
  ['ayu+gift@mail.com', false],
  ['ayu@mail.c', false],
  ['ayu@mail.co-id', false],
  ['ayu@mail.com@mail.com', false],
  [`${'a'.repeat(60)}!@mail.com`, false],
])('the e-mail "%s" is valid: %s', (email, isValid) => {
  expect(emailReceiverErrorValidator(email) === '').toBe(isValid);
});

test.each([
  ['', ''],
  ['812345678', ''],
  ['81234567', 'Nomor Handphone minimal 9 angka'],
  ['0812', 'Angka pertama yang diisi harus menggunakan angka 8'],
])('the phone number "%s" gives "%s"', (phone, error) => {
  expect(phoneNumberValidator(phone)).toBe(error);
});
