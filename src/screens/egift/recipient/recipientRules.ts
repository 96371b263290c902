import { t } from '@/i18n';

// Every repeat begins with a separator, so a near miss cannot make the match backtrack without end.
const JOINED_WORDS = /^\w+(?:[.-]\w+)*$/;
const DOMAIN_END = /\.\w{2,}$/;

export function emailReceiverErrorValidator(email: string) {
  const [local = '', domain = '', ...more] = email.split('@');
  const isValid =
    more.length === 0 && JOINED_WORDS.test(local) && JOINED_WORDS.test(domain) && DOMAIN_END.test(domain);
  return isValid ? '' : t('Email tidak valid');
}

// First match wins. Only Indonesia has the field, so the texts are not translated.
const PHONE_FAULTS: [test: RegExp, message: string][] = [
  [/\D/, 'Nomor Handphone hanya boleh menggunakan angka'],
  [/^[^8]/, 'Angka pertama yang diisi harus menggunakan angka 8'],
  [/^\d{1,8}$/, 'Nomor Handphone minimal 9 angka'],
];

/** The number is optional, so the empty text passes. */
export const phoneNumberValidator = (phone: string) =>
  PHONE_FAULTS.find(([fault]) => fault.test(phone))?.[1] ?? '';
