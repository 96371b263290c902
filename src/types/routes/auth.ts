import type { ReactNode } from 'react';
import type { OtpRequest } from '../auth';
import type { RouteName } from '../navigation';

export interface LoginParams {
  /** After sign-in, return to the opener, or rebuild its stack from `name` and `screen`. */
  sendGoBack?: boolean;
  /** The lower route of the rebuilt stack; for a link, the tab to reset to. */
  name?: RouteName;
  /** The route opened above `name`, with `data` as its parameters. */
  screen?: RouteName;
  data?: object;
  is_deep_link?: boolean;
  /** For a link, the screen to open inside `name`. */
  screen_name?: RouteName;
  /** The back arrow leads to the shop home. */
  leftNavigation?: 'ShopScreen';
}

export interface PasswordResetDetail {
  /** The reset came by an e-mailed link, not by a one-time code. */
  isEmail?: boolean;
  key?: string;
  token?: string;
  userId?: string;
}

export type AuthRoutes = {
  WalkthroughScreen: undefined;
  WelcomeWalkthrough: undefined;
  MapLocalizationScreen: { source?: 'walkthrough' } | undefined;
  LocalizationNotAvailable: undefined;
  LoginScreen: LoginParams | undefined;
  RegisterScreen: { referral_code?: string } | undefined;
  ForgotPasswordScreen: undefined;
  VerifyAccountScreen: {
    /** The route that asked for the verification. */
    source: string;
    phone_no?: string;
    phone_code?: string;
    mode?: 'activate_account';
    data?: { user_id?: string } | null;
  };
  OTPScreen: {
    method: 'whatsapp' | 'sms' | 'email';
    /** The route that asked for the verification, or "guardian-email". */
    source?: string;
    phone?: string;
    email?: string;
    /** The body of the first code request. */
    otpParam?: OtpRequest;
    mode?: 'activate_account';
    user_id?: string;
    handleBackGuardianOTP?: () => void;
  };
  SetNewPasswordScreen: { title?: string; code?: string; detail?: PasswordResetDetail };
  LinkExpiredScreen: undefined;
  CompleteProfileScreen: { source: 'login' | 'otp'; headerLeft?: () => ReactNode };
};
