import parsePhoneNumber from 'libphonenumber-js/core';
import mobileMetadata from 'libphonenumber-js/mobile/metadata';
import { envConfig } from '@/config/envConfig';
import { isVietnam } from './session';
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

/**
 * The digits to dial after `callingCode`, however the number was typed, pasted or saved: with that code, with the zero
 * that only callers within the country dial, or with both.
 */
export function localNumberIn(text: string, callingCode = '') {
  const number = text.replace(/[^+\d]/g, '');
  const dialled = number.startsWith(callingCode) ? number.slice(callingCode.length) : number;
  const digits = digitsIn(dialled).replace(/^0+/, '');
  // Without its plus the code counts only before a whole number: "84" also begins numbers within Vietnam.
  const mobile = parsePhoneNumber(`+${digits}`, mobileMetadata);
  return mobile?.isValid() && callingCode === `+${mobile.countryCallingCode}`
    ? mobile.nationalNumber
    : digits;
}

/** Splits a saved number. One without a calling code is taken to have the default one. */
export function separateCountryCode(number: string, defaultCode: string) {
  // Numbers of the Emirates were also saved without the plus. Within Vietnam, "971" begins shorter ones.
  const saved = /^971\d{9}$/.test(number) ? `+${number}` : number;
  const code = parsePhoneNumber(saved, mobileMetadata)?.countryCallingCode;
  const countryCode = code ? `+${code}` : defaultCode;
  return { countryCode, localNumber: localNumberIn(saved, countryCode) };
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

/** As callers within the market dial it. A number from elsewhere is left with its digits. */
export function formatedPhoneNumber(number: PhoneNumber) {
  const text = String(number ?? '');
  const local = localNumberIn(text, defaultCountryCode[isVietnam() ? 'vn' : 'id'].phone_code);
  return local !== digitsIn(text) || text.startsWith('8') ? `0${local}` : local;
}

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
