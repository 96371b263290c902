import { envConfig } from '@/config/envConfig';
import type { ApiFailure } from '@/types/api';
import type { OtpError } from '@/types/auth';
import type { Country } from '@/types/session';
import { GENERIC_FAILURE, isRefusal, wasAnswered } from '@/utils/failure';

export const LOGIN_FAILED = 'Login Failed';

export const EMAIL_EXISTS = 'Email already registered with KIVO';

/** The phone check's answer for a number that no account has. */
export const NUMBER_IS_FREE = 'Phone number is not registered';

/** By `errorCode`. */
export const SIGN_IN_MESSAGES = new Map<string | undefined, string>([
  ['USER_NOT_FOUND', 'Email / Username tidak ditemukan'],
  ['INCORRECT_PASSWORD', 'Wrong password entered'],
  ['Third_failed_login_attempt', 'Wrong password entered. Please click Forgot Password'],
  ['Fourth_failed_login_attempt', 'Wrong password entered'],
  ['ACCOUNT_LOCKED_FOR_TOO MANY_FAILED_ATTEMPTS!', 'Wrong password entered'],
]);

const INVALID_CODE = 'Invalid code';

const OTP_MESSAGES = new Map<string | undefined, string>([
  ['INCORRECT_OTP', INVALID_CODE],
  ['OTP_MAXIMUM', 'Reach maximum OTP Request (5 Request/day)'],
  [
    'Exceed OTP submit max attempt. Try to request OTP again.',
    'Exceed OTP submit max attempt. Try to request OTP again',
  ],
  ['NO_ACTIVE_OTP_REQUEST', 'Code expired, resend OTP'],
]);

export const otpErrorOf = (failure: ApiFailure): OtpError => ({
  errorCode: failure.errorCode,
  errorMessage: OTP_MESSAGES.get(failure.errorCode) ?? (isRefusal(failure) ? INVALID_CODE : GENERIC_FAILURE),
});

const REGISTRATION_MESSAGES = new Map([
  ['PHONE_NUMBER_EXISTS', 'Phone number already registered in KIVO'],
  ['EMAIL_EXISTS', EMAIL_EXISTS],
  ['Register failed', 'REGISTER_PASSWORD_ERROR'],
]);

export function registrationMessage(failure: ApiFailure) {
  if (!wasAnswered(failure)) return 'Network Problem';
  const text = failure.message || failure.errorCode || GENERIC_FAILURE;
  return REGISTRATION_MESSAGES.get(text) ?? text;
}

/** By `errorCode`. */
export const NEW_PASSWORD_MESSAGES = new Map<string | undefined, string>([
  ['Password minimum 6 characters required', 'Password minimum 6 characters required'],
  ['REPEAT_PASSWORD', 'REPEAT_PASSWORD_ERROR'],
]);

export const PHONE_MESSAGES = new Map<string, Record<Country, string>>([
  [
    'PHONE_NUMBER_ALREADY_REGISTERED',
    {
      Vietnam: 'Số điện thoại đã được sử dụng',
      Indonesia: 'Your phone number already registered. You can login now!',
    },
  ],
  [
    'INVALID_PHONE_NUMBER',
    {
      Vietnam: 'Số bạn nhập không chính xác. Vui lòng kiểm tra lại',
      Indonesia: 'Your phone number was invalid. Please check again',
    },
  ],
  [
    'PHONE_NUMBER_ALREADY_REGISTERED_AND_VERIFIED',
    {
      Vietnam: `Số điện thoại đã được đăng ký. Vui lòng liên hệ ${envConfig.SUPPORT_EMAIL_VN} để được hỗ trợ`,
      Indonesia: `Phone number already registered in KIVO. please contact ${envConfig.SUPPORT_EMAIL_ID}`,
    },
  ],
]);
