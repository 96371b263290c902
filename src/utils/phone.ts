import parsePhoneNumber from 'libphonenumber-js/core';
import mobileMetadata from 'libphonenumber-js/mobile/metadata';
import { envConfig } from '@/config/envConfig';
import { digitsIn } from './text';

type PhoneNumber = string | number | null | undefined;

/** Each market's calling code, with the back end's record of its country. */
export const defaultCountryCode = {
  id: {
    phone_code: '+62',
    country_id: '5c1aa60e56941c32a3245bf6',
    flag: `${envConfig.IMAGE_HOST_URL}/flags/id.png`,
  },
  vn: {
    phone_code: '+84',
    country_id: '5c1aa60e56941c32a3245bd5',
    flag: `${envConfig.IMAGE_HOST_URL}/flags/vn.png`,
  },
};

// "971" without its plus stays for the numbers that were saved that way.
const CALLING_CODES = '+62 +84 +61 +673 +855 +86 +33 +44 +91 +81 +856 +60 +95 +63 +65 +66 +971 971 +1'.split(
  ' ',
);

interface SplitNumber<Code> {
  countryCode: Code;
  localNumber: string;
}

export function separateCountryCode(number: string, defaultCode: string): SplitNumber<string>;
export function separateCountryCode(number: string): SplitNumber<string | 0>;
export function separateCountryCode(number: string, defaultCode: string | 0 = 0) {
  const code = CALLING_CODES.find((known) => number.startsWith(known));
  return { countryCode: code ?? defaultCode, localNumber: number.slice(code?.length ?? 0) };
}

/** A pasted number often brings the calling code that its field already shows. Any other text stays as it is. */
export function withoutCallingCode(text: string, callingCode?: string) {
  const number = text.replace(/[^+\d]/g, '');
  if (callingCode && number.startsWith(callingCode)) return number.slice(callingCode.length);
  // Without its plus the code counts only before a whole number: "84" also begins numbers within Vietnam.
  const mobile = parsePhoneNumber(`+${number}`, mobileMetadata);
  return mobile?.isValid() && callingCode === `+${mobile.countryCallingCode}` ? mobile.nationalNumber : text;
}

const digitsOf = (number: PhoneNumber) => digitsIn(String(number ?? ''));

/** Shows the last three digits and hides even the number's length. */
export const formatMaskPhone = (number: PhoneNumber) =>
  number ? `****-****-*${digitsOf(number).slice(-3)}` : '';

/** Shows the last three digits and a star for each other, in groups of four from the right. */
export function formatPhoneNumber(number: PhoneNumber) {
  if (!number) return '';
  const digits = digitsOf(number);
  const groups = digits.slice(0, -3).replace(/\B(?=(\d{4})+$)/g, '-');
  return `${groups.replace(/\d/g, '*')}-*${digits.slice(-3)}`;
}

export function formatPhoneNumberWithoutMask(number: PhoneNumber) {
  const digits = digitsOf(number);
  return digits && `${digits.slice(0, 4)}-${digits.slice(4, 8)}-${digits.slice(8)}`;
}

/** The digits alone, with the trunk "0" that a number beginning with "8" lacks. */
export const formatedPhoneNumber = (number: PhoneNumber) =>
  (String(number).startsWith('8') ? '0' : '') + digitsOf(number);

/** Drops each contact whose number an earlier one has, give or take one leading "0". */
export function filterListPhoneNumber<Contact extends { phone?: PhoneNumber }>(contacts: readonly Contact[]) {
  const seen = new Set<string>();
  const filteredData = contacts.filter(({ phone }) => {
    const digits = digitsOf(phone);
    const isRepeat = [digits, `0${digits}`, digits.replace(/^0/, '')].some((form) => seen.has(form));
    seen.add(digits);
    return !isRepeat;
  });
  return { filteredData, removedCount: contacts.length - filteredData.length };
}
