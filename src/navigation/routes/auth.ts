import { t } from '@/i18n';
import type { AuthRoutes } from '@/types/routes/auth';
import { leftTitle, stackTitle } from '../header/headerSpec';
import { MAIN_STACKS, type RouteTable } from '../routeEntry';

const METHOD_NAMES: Partial<Record<string, string>> = { whatsapp: 'WhatsApp', email: 'Email' };

function otpHeader({ source, method = 'sms', handleBackGuardianOTP }: Partial<AuthRoutes['OTPScreen']>) {
  const forGuardian = source === 'guardian-email';
  const title = forGuardian
    ? 'Verifikasi Email Orang Tua / Wali'
    : t('Verify via %s').replace('%s', METHOD_NAMES[method] ?? method.toUpperCase());
  return stackTitle(title, { onBackPress: handleBackGuardianOTP, flat: forGuardian });
}

export const authRoutes: RouteTable<AuthRoutes> = {
  WalkthroughScreen: {
    stacks: ['root'],
    modal: true,
  },
  WelcomeWalkthrough: {
    stacks: ['root'],
    modal: true,
  },
  MapLocalizationScreen: {
    stacks: ['root', 'profile'],
    modal: true,
  },
  LocalizationNotAvailable: {
    stacks: ['root'],
    modal: true,
  },
  LoginScreen: {
    stacks: [...MAIN_STACKS, 'guest'],
    header: () => leftTitle(t('Login')),
    in: {
      newsfeed: { header: () => stackTitle(t('Login')) },
      profile: { header: () => stackTitle(t('Login')) },
    },
  },
  RegisterScreen: {
    stacks: ['shop', 'profile', 'guest'],
    header: () => stackTitle(t('Create Your Account')),
  },
  ForgotPasswordScreen: {
    stacks: ['shop', 'profile', 'guest'],
    header: () => leftTitle(t('Forgot Password')),
    in: { guest: { header: () => stackTitle(t('Forgot Password'), { flat: true }) } },
  },
  VerifyAccountScreen: {
    stacks: ['root'],
    header: () => stackTitle(t('VERIFY_YOUR_ACCOUNT'), { flat: true }),
  },
  OTPScreen: {
    stacks: ['root'],
    header: otpHeader,
  },
  SetNewPasswordScreen: {
    stacks: ['root', 'profile', 'guest'],
    header: () => stackTitle(t('Set New Password'), { flat: true }),
    in: { profile: { header: () => leftTitle(t('Set New Password')) } },
  },
  LinkExpiredScreen: {
    stacks: ['root', 'profile', 'guest'],
    header: () => stackTitle(t('LINK_EXPIRED_TITLE'), { flat: true }),
    in: { profile: { header: () => leftTitle(t('LINK_EXPIRED_TITLE')) } },
  },
  CompleteProfileScreen: {
    stacks: ['root', 'profile'],
    header: ({ headerLeft }) => stackTitle(t('COMPLETE_YOUR_PROFILE'), { renderLeft: headerLeft }),
    modal: true,
    in: { profile: { header: () => leftTitle(t('COMPLETE_YOUR_PROFILE')) } },
  },
};
