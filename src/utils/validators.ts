import { type TextKey, t } from '@/i18n';

/** Both fields are empty for a valid value. */
export interface Verdict {
  status: 'invalid' | '';
  message: string;
}

type Value = string | null | undefined;

const VALID: Verdict = { status: '', message: '' };
const NOT_FILLED = 'Data not filled in yet';

const EMAIL = /^[a-z\d][-a-z\d_.]+@([a-z]|[-a-z\d]+[a-z\d])\.[a-z\d]{2,10}(\.[a-z]{2,10})?$/;
const LETTERS_AND_DIGITS = /^[a-z\d]+$/i;

const invalid = (message: string): Verdict => ({ status: 'invalid', message });

const withLimit = (key: TextKey, limit: number) => t(key).replace('%s', String(limit));

/** `forceInvalid` shows `message` whatever the address, for one that the server has refused. */
export function emailValidator(value: Value, forceInvalid = false, message = '') {
  if (!value) return invalid(t(NOT_FILLED));
  if (forceInvalid) return invalid(message);
  return EMAIL.test(value) ? VALID : invalid(t('Invalid Email'));
}

/** The "%s" of `template` becomes "minimal 4" or "maksimal 16"; the result is the translation key. */
export function textLengthValidator(value: Value, min: number, max: number, template?: string) {
  const beyond = (limit: string, defaultKey: TextKey) =>
    invalid(t(template?.replace('%s', limit) || defaultKey));

  if (!value) return invalid(t(NOT_FILLED));
  if (value.length < min) return beyond(`minimal ${min}`, 'REVIEW_MIN_LENGTH');
  if (value.length > max) return beyond(`maksimal ${max}`, 'REVIEW_MAX_LENGTH');
  return VALID;
}

/** A limit of 0 is no limit. */
export function textValidatorAlphaNumeric(
  value: Value,
  message = '',
  allowBlanks = false,
  min = 0,
  max = 0,
  lengthMessage = '',
) {
  const beyond = (key: TextKey, limit: number) =>
    invalid(lengthMessage ? t(lengthMessage) : withLimit(key, limit));

  if (!value) return invalid(t(NOT_FILLED));
  if (value.length < min) return beyond('Minimal %s karakter', min);
  if (max > 0 && value.length > max) return beyond('Maksimal %s karakter', max);

  const allowed = allowBlanks ? /^[\w\s]+$/ : LETTERS_AND_DIGITS;
  return allowed.test(value) ? VALID : invalid(message || t('Names can only use letters and numbers'));
}

export function userNameValidator(value: Value, min: number, max: number) {
  if (value && !LETTERS_AND_DIGITS.test(value)) return invalid(t('Username cannot use special characters'));
  return textLengthValidator(value, min, max, 'Username %s karakter');
}

/** The code is optional, so the empty text is valid. */
export const referalTextValidator = (value: string) =>
  /^[\w-]*$/.test(value) ? VALID : invalid(t('REFERAL_INVALID_CODE'));

export const loginFormValidator = (value: Value, emptyMessage: string) => (value?.trim() ? '' : emptyMessage);

export function textValidatorNumeric(value: Value) {
  if (!value) return t(NOT_FILLED);
  return /^\d+$/.test(value) ? '' : 'Can only use Number';
}

/** The length check of a review's text, which does not complain before anything is typed. */
export function validatorLength(text: Value, min = 150, max = 500) {
  const lengthCount = text?.length ?? 0;
  const refused = (lengthErrorMsg: string) => ({ lengthValid: false, lengthErrorMsg, lengthCount });

  if (lengthCount === 0) return refused('');
  if (lengthCount < min) return refused(t('REVIEW_MIN_LENGTH'));
  if (lengthCount > max) return refused(withLimit('REVIEW_MAX_LENGTH', max));
  return { lengthValid: true, lengthErrorMsg: '', lengthCount };
}
