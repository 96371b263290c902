import {
  API_CHANGE_PASSWORD,
  API_EMAIL_CHECK,
  API_KIVO_PUBLIC,
  API_OTP_CODE,
  API_OTP_GUARDIAN_VERIFY,
  API_OTP_VERIFY,
  API_REGISTER,
  API_REGISTER_UPDATE,
  API_USER_KIVO,
  API_USERNAME_SUGGESTIONS,
  API_USERNAME_UPDATE,
  PORT_SSO,
} from '@/config/endpoints';
import { make, repeatablePost } from '@/services/http/make';
import { read } from '@/services/http/read';
import type { ApiResponse } from '@/types/api';
import type {
  Credentials,
  FacebookSignInAnswer,
  ForgotPasswordRequest,
  LoginType,
  OtpReceipt,
  OtpRequest,
  OtpVerification,
  PasswordChange,
  PasswordReset,
  PasswordResetLink,
  PhoneCheck,
  PhoneCheckFilter,
  Registration,
  SignInAnswer,
  SsoAnswer,
} from '@/types/auth';
import type { ProfilePayload, UserProfile } from '@/types/profile';
import type { AuthUser } from '@/types/session';
import { path } from '@/utils/address';
import { client } from '../http/client';

const AUTH = `${API_KIVO_PUBLIC}/auth`;

const emailCheck = (body: { email: string }) => repeatablePost<object | null>(API_EMAIL_CHECK, body);

const forgotPassword = (body: ForgotPasswordRequest) =>
  repeatablePost<{ user_id?: string }>(`${AUTH}/forget-password`, body);

export const signIn = {
  submitLogin: (credentials: Credentials, mode: LoginType = 'login', source = 'tavrine-web-desktop') =>
    repeatablePost<SignInAnswer>(`${AUTH}/login/${mode === 'activate_account' ? 'otp' : 'mobile'}`, {
      ...credentials,
      source,
    }),

  postLoginViaFacebook: (body: { acquisition_source: 'facebook'; access_token: string }) =>
    repeatablePost<FacebookSignInAnswer>(`${AUTH}/login/facebook`, body),

  storeQrAuthenticationLogin: (body: { qr_code: string }) =>
    repeatablePost(`${API_KIVO_PUBLIC}/users/qr-auth/login`, body),

  getSsoToken: (jwt: string) =>
    client.get<SsoAnswer>(`${PORT_SSO}/`, {
      params: { command: 'saveSession', broker: 'dashboard', jwt },
      withCredentials: false,
    }),

  /** Resolves to the first failure, if there is one: the back end never stops a sign-out. */
  doLogout: (ssoToken?: string | null): Promise<unknown> =>
    Promise.all([
      client.delete(`${AUTH}/logout/mobile`),
      ssoToken &&
        client.get(`${AUTH}/logout`, {
          headers: { Cookie: `sso_token=${ssoToken};` },
          withCredentials: false,
        }),
    ]).then(
      () => undefined,
      (failure) => failure,
    ),

  saveFcmToken: (body: { device: 'Android' | 'iOS'; token: string }) =>
    repeatablePost(`${API_KIVO_PUBLIC}/push-notification/save-token`, body),
};

export const registration = {
  getOtpCode: (body: OtpRequest) => repeatablePost<OtpReceipt>(API_OTP_CODE, body),

  verifyOtp: (body: OtpVerification) => repeatablePost<object>(API_OTP_VERIFY, body),

  verifyGuardianOtp: (body: OtpVerification) => repeatablePost<object>(API_OTP_GUARDIAN_VERIFY, body),

  userNameSuggestions: (body: { user_name: string }) =>
    repeatablePost<string[]>(API_USERNAME_SUGGESTIONS, body),

  emailCheck,
  checkEmail: emailCheck,

  checkPhoneNumber: ({ filter }: { filter: PhoneCheckFilter }) =>
    read<PhoneCheck | null>(`${AUTH}/phone/check`, { filter: JSON.stringify(filter) }),

  registerUser: (body: Registration) => make<AuthUser>(API_REGISTER, body),

  updateRegister: (body: ProfilePayload) => repeatablePost<UserProfile>(API_REGISTER_UPDATE, body),

  quickRegistration: (body: ProfilePayload) => make<UserProfile>(`${AUTH}/quick-register`, body),
};

export const credentials = {
  forgotPassword,
  getForgotPasswordOtp: forgotPassword,

  resetPasword: (body: PasswordReset) => repeatablePost(`${AUTH}/reset-password`, body),

  resetPasswordCheck: (body: PasswordResetLink) =>
    repeatablePost<{ user_id?: string }>(`${AUTH}/reset-password-check`, body),

  updateUsername: (body: { user_name: string }) =>
    client.put<ApiResponse<{ changed_data?: string }>>(API_USERNAME_UPDATE, body),

  changePasswordCall: ({ data }: { data: PasswordChange }) => repeatablePost(API_CHANGE_PASSWORD, data),

  deleteAccountAPI: ({ user }: { user: string }) =>
    client.delete<ApiResponse>(path`${API_USER_KIVO}/${user}/status`),

  confirmLegalStatement: () =>
    repeatablePost<UserProfile | undefined>(`${API_USER_KIVO}/legal-statement/confirm`),
};
