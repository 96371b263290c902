import { t } from '@/i18n';
import { phoneNumberLengthValidator } from '@/utils/phoneLengths';
import { removeZeroFirstString } from '@/utils/text';
import { isNumberOnly } from '@/utils/textTests';

// Each phone field has rules of its own. An input rule answers the text to keep, or undefined to refuse the edit.

const SHORTEST = 9;
const LONGEST = 14;
const NOT_FILLED = 'Data not filled in yet';

/** Account activation and profile completion. */
export const strictNumber = (text: string) => (/^([1-9]\d*)?$/.test(text) ? text : undefined);

export function passwordResetNumber(digits: string, inVietnam: boolean) {
  return inVietnam ? digits : strictNumber(removeZeroFirstString(digits));
}

export const registrationNumber = (digits: string, phoneCode: string) =>
  phoneCode === '+84' ? digits : removeZeroFirstString(digits);

export function lengthMessage(number: string) {
  if (!number) return t(NOT_FILLED);
  if (number.length < SHORTEST) return t('MIN_PHONE_NUMBER');
  return number.length > LONGEST ? t('MAX_PHONE_NUMBER') : '';
}

/** By the lengths that mobile numbers have under `phoneCode`. */
export function regionalLengthMessage(number: string, phoneCode: string) {
  const { min_length = SHORTEST, max_length = LONGEST } = phoneNumberLengthValidator(phoneCode) ?? {};
  if (!number) return t(NOT_FILLED);
  if (number.length < min_length) return t('MIN_PHONE_NUMBER_WITH_VALUE', { min_length });
  return number.length > max_length ? t('MAX_PHONE_NUMBER_WITH_VALUE', { max_length }) : '';
}

export const changedNumberMessage = (text: string) =>
  lengthMessage(text) || !isNumberOnly(text) ? 'Phone number must consist 9 - 14 numbers' : '';

/** The activation prompt takes one digit fewer than its hint asks for. */
export const mayLookUp = (number: string) => number.length >= SHORTEST - 1 && number.length <= LONGEST;
