import { t } from '@/i18n';
import { phoneNumberLengthValidator } from '@/utils/phoneLengths';

const SHORTEST = 9;
const LONGEST = 14;
const NOT_FILLED = 'Data not filled in yet';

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
  lengthMessage(text) ? 'Phone number must consist 9 - 14 numbers' : '';

/** The activation prompt takes one digit fewer than its hint asks for. */
export const mayLookUp = (number: string) => number.length >= SHORTEST - 1 && number.length <= LONGEST;
