import type { OneTimeCode } from '@/stores/auth/OneTimeCode';
import type {
  ActivationCredentials,
  ForgotPasswordRequest,
  OtpMode,
  OtpRequest,
  OtpVerification,
} from '@/types/auth';
import type { AuthRoutes } from '@/types/routes/auth';

export type CodeParams = AuthRoutes['OTPScreen'];

type ResetState = Pick<OneTimeCode, 'isForgotPassword' | 'phoneNumber' | 'countryCode'>;

/** Only a verification begun from the reset screen is one, whatever an abandoned reset left behind. */
export const isPasswordReset = ({ isForgotPassword }: ResetState, source?: string) =>
  isForgotPassword && source === 'ForgotPasswordScreen';

export const isForGuardian = ({ source }: CodeParams) => source === 'guardian-email';

export const isActivation = ({ mode }: CodeParams) => mode === 'activate_account';

export const resetCodeRequest = (
  { phoneNumber, countryCode }: ResetState,
  method: OtpMode,
): ForgotPasswordRequest => ({
  mode: method === 'whatsapp' ? 'whatsapp' : 'sms',
  phone_no: phoneNumber ?? undefined,
  phone_code: countryCode ?? undefined,
});

const channelOf = ({ method }: CodeParams) =>
  ({ entity: method === 'email' ? 'email' : 'phone_no', mode: method }) as const;

const guardianOf = (params: CodeParams) =>
  isForGuardian(params) ? { email: params.email, is_guardian_otp: true } : {};

const numberOf = ({ otpParam }: CodeParams) =>
  otpParam?.phone_no ? { phone_no: otpParam.phone_no, phone_code: otpParam.phone_code } : {};

export const resendRequest = (params: CodeParams): OtpRequest => ({
  ...channelOf(params),
  ...guardianOf(params),
  ...(isActivation(params) ? { user_id: params.user_id } : {}),
  ...numberOf(params),
});

export const verification = (params: CodeParams, code: string): OtpVerification => ({
  code,
  ...channelOf(params),
  ...guardianOf(params),
  ...numberOf(params),
});

export const activation = (params: CodeParams, code: string): ActivationCredentials => ({
  code,
  ...channelOf(params),
  phone_no: params.phone,
  entity_value: params.phone,
  user_id: params.user_id,
});
