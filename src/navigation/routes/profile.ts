import { t } from '@/i18n';
import type { ProfileRoutes } from '@/types/routes/profile';
import { leftTitle, stackTitle, titleOnly } from '../header/headerSpec';
import type { RouteTable } from '../routeEntry';

export const profileRoutes: RouteTable<ProfileRoutes> = {
  ProfileScreen: {
    stacks: ['profile'],
    header: () => titleOnly(t('My Profile'), { right: { type: 'profile' } }),
  },
  ProfileEditScreen: {
    stacks: ['shop', 'review', 'profile'],
    header: () => stackTitle(t('Edit Profile')),
    in: { profile: { header: () => leftTitle(t('Edit Profile')) } },
  },
  EditBeautyProfileScreen: {
    stacks: ['shop', 'review', 'profile'],
    header: () => stackTitle(t('BEAUTY_PROFILE')),
    in: {
      review: { header: () => stackTitle('Beauty Profile') },
      profile: { header: () => leftTitle(t('BEAUTY_PROFILE')) },
    },
  },
  MyInterestScreen: {
    stacks: ['shop', 'profile'],
    header: () => leftTitle(t('MY_INTEREST_TITLE')),
  },
  ProfileCompleteScreen: {
    stacks: ['shop', 'profile'],
    header: () => leftTitle(t('PROFILE_COMPLETE')),
  },
  SettingScreen: {
    stacks: ['profile'],
    header: () => leftTitle(t('Settings')),
  },
  SettingPreferenceScreen: {
    stacks: ['shop', 'review', 'profile'],
    header: () => leftTitle(t('Set Notification Title')),
  },
  ChangePasswordScreen: {
    stacks: ['profile'],
    header: () => leftTitle(t('Change Password')),
  },
  EmailNewsletterScreen: {
    stacks: ['profile'],
    header: () => leftTitle(t('Email Newsletter')),
  },
  AboutTavrineScreen: {
    stacks: ['profile'],
    header: () => leftTitle(t('About Tavrine')),
  },
  AboutTavrineDetailScreen: {
    stacks: ['profile'],
    header: () => leftTitle(t('About Tavrine Detail')),
  },
};
