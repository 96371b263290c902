import { t } from '@/i18n';
import { CompleteProfileScreen } from '@/screens/auth/completion/CompleteProfileScreen';
import { renderBackToShop } from '@/screens/auth/login/BackToShop';
import { LoginScreen } from '@/screens/auth/login/LoginScreen';
import { ForgotPasswordScreen } from '@/screens/auth/password/ForgotPasswordScreen';
import { LinkExpiredScreen } from '@/screens/auth/password/LinkExpiredScreen';
import { SetNewPasswordScreen } from '@/screens/auth/password/SetNewPasswordScreen';
import { RegisterScreen } from '@/screens/auth/register/RegisterScreen';
import { OTPScreen } from '@/screens/auth/verification/OTPScreen';
import { VerifyAccountScreen } from '@/screens/auth/verification/VerifyAccountScreen';
import { LocalizationNotAvailable } from '@/screens/onboarding/LocalizationNotAvailable';
import { MapLocalizationScreen } from '@/screens/onboarding/MapLocalizationScreen';
import { WalkthroughScreen } from '@/screens/onboarding/WalkthroughScreen';
import { WelcomeWalkthrough } from '@/screens/onboarding/WelcomeWalkthrough';
import type { AuthRoutes, LoginParams } from '@/types/routes/auth';
import { leftTitle, stackTitle } from '../header/headerSpec';
import { MAIN_AND_GUEST, type RouteTable } from '../routeEntry';

const METHOD_NAMES: Partial<Record<string, string>> = { whatsapp: 'WhatsApp', email: 'Email' };

function otpHeader({ source, method = 'sms', handleBackGuardianOTP }: Partial<AuthRoutes['OTPScreen']>) {
  const forGuardian = source === 'guardian-email';
  const title = forGuardian
    ? 'Verifikasi Email Orang Tua / Wali'
    : t('Verify via %s').replace('%s', METHOD_NAMES[method] ?? method.toUpperCase());
  return stackTitle(title, { onBackPress: handleBackGuardianOTP, flat: forGuardian });
}

const loginHeader =
  (usual: typeof leftTitle) =>
  ({ leftNavigation }: LoginParams) =>
    leftNavigation ? stackTitle(t('Login'), { renderLeft: renderBackToShop }) : usual(t('Login'));

export const authRoutes: RouteTable<AuthRoutes> = {
  WalkthroughScreen: {
    screen: () => WalkthroughScreen,
    stacks: ['root'],
    modal: true,
  },
  WelcomeWalkthrough: {
    screen: () => WelcomeWalkthrough,
    stacks: ['root'],
    modal: true,
  },
  MapLocalizationScreen: {
    screen: () => MapLocalizationScreen,
    stacks: ['root', 'profile'],
    modal: true,
  },
  LocalizationNotAvailable: {
    screen: () => LocalizationNotAvailable,
    stacks: ['root'],
    modal: true,
  },
  LoginScreen: {
    screen: () => LoginScreen,
    stacks: MAIN_AND_GUEST,
    header: loginHeader(leftTitle),
    in: {
      newsfeed: { header: loginHeader(stackTitle) },
      profile: { header: loginHeader(stackTitle) },
    },
  },
  RegisterScreen: {
    screen: () => RegisterScreen,
    once: true,
    stacks: MAIN_AND_GUEST,
    header: () => stackTitle(t('Create Your Account')),
  },
  ForgotPasswordScreen: {
    screen: () => ForgotPasswordScreen,
    stacks: MAIN_AND_GUEST,
    header: () => leftTitle(t('Forgot Password')),
    in: { guest: { header: () => stackTitle(t('Forgot Password'), { flat: true }) } },
  },
  VerifyAccountScreen: {
    screen: () => VerifyAccountScreen,
    stacks: ['root'],
    header: () => stackTitle(t('VERIFY_YOUR_ACCOUNT'), { flat: true }),
  },
  OTPScreen: {
    screen: () => OTPScreen,
    stacks: ['root'],
    header: otpHeader,
  },
  SetNewPasswordScreen: {
    screen: () => SetNewPasswordScreen,
    stacks: ['root', 'profile', 'guest'],
    header: () => stackTitle(t('Set New Password'), { flat: true }),
    in: { profile: { header: () => leftTitle(t('Set New Password')) } },
  },
  LinkExpiredScreen: {
    screen: () => LinkExpiredScreen,
    stacks: ['root', 'profile', 'guest'],
    header: () => stackTitle(t('LINK_EXPIRED_TITLE'), { flat: true }),
    in: { profile: { header: () => leftTitle(t('LINK_EXPIRED_TITLE')) } },
  },
  CompleteProfileScreen: {
    screen: () => CompleteProfileScreen,
    stacks: ['root', 'profile'],
    header: ({ headerLeft }) => stackTitle(t('COMPLETE_YOUR_PROFILE'), { renderLeft: headerLeft }),
    modal: true,
    // Swiping it away would leave an unfinished account signed in.
    gestureEnabled: false,
    in: { profile: { header: () => leftTitle(t('COMPLETE_YOUR_PROFILE')) } },
  },
};
