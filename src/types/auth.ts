import type { AuthUser } from './session';

export type LoginType = 'login' | 'register' | 'activate_account';
export type OtpMode = 'whatsapp' | 'sms' | 'email';

export interface PasswordCredentials {
  /** An e-mail address, a user name or a phone number. */
  email: string;
  password: string;
}

export interface ActivationCredentials {
  code: string;
  mode: OtpMode;
  entity: string;
  phone_no?: string;
  entity_value?: string;
  user_id?: string;
}

export type Credentials = PasswordCredentials | ActivationCredentials;

export interface SignInAnswer {
  token: string;
  user: AuthUser;
}

/** The user's own fields stand at the top, beside the token. */
export interface FacebookSignInAnswer extends AuthUser {
  token: string;
  user?: AuthUser;
  data?: Record<string, unknown>;
}

/** The sign-on server does not use the usual envelope. */
export interface SsoAnswer {
  results?: { data?: { sso_token?: string } };
}

export interface OtpRequest {
  entity: 'phone_no' | 'email';
  mode: OtpMode;
  phone_no?: string;
  phone_code?: string;
  email?: string;
  user_id?: string;
  is_guardian_otp?: boolean;
}

/** Where the code went. */
export interface OtpReceipt {
  email?: string;
  phone_no_e164?: string;
}

export interface OtpVerification extends Omit<OtpRequest, 'entity'> {
  entity: OtpRequest['entity'] | 'password';
  code: string;
}

export interface OtpError {
  errorCode?: string;
  errorMessage: string;
}

export interface Registration extends PasswordCredentials {
  user_name?: string;
  first_name?: string;
  last_name?: string;
  phone_no?: string;
  phone_code?: string;
  gender?: string;
  salute?: string;
  acquisition_source?: string;
  /** "YYYY-MM-DD". */
  birthday_date?: string;
  /** "DD MMMM YYYY", in Indonesian. */
  date_of_birth?: string;
  is_agree_to_legal_statements?: boolean;
  guardian_email?: string;
  referral_code?: string;
}

export interface PhoneCheckFilter {
  phone_no: string;
  phone_code?: string;
  is_new_response?: boolean;
}

export interface PhoneCheck {
  _id?: string;
  user_id?: string;
  is_registered_offline?: boolean;
  is_profile_created?: boolean;
}

export interface ForgotPasswordRequest {
  /** Empty for a link by e-mail. */
  mode: '' | OtpMode;
  email?: string;
  phone_no?: string;
  phone_code?: string;
}

export interface PasswordResetLink {
  password_key: string;
  password_token: string;
}

/** Proved either by the e-mailed link or by a one-time `code`. */
export interface PasswordReset extends Partial<PasswordResetLink> {
  new_password: string;
  new_password_confirmation: string;
  user_id?: string;
  code?: string;
}

export interface PasswordChange {
  current_password: string;
  new_password: string;
}

export interface UserReport {
  _id: string;
  /** The chosen reason. */
  type: string;
  /** The typed reason. */
  others?: string;
}
