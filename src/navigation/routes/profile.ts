import { t } from '@/i18n';
import { EditBeautyProfileScreen } from '@/screens/profile/beauty/EditBeautyProfileScreen';
import { MyInterestScreen } from '@/screens/profile/beauty/MyInterestScreen';
import { ProfileCompleteScreen } from '@/screens/profile/beauty/ProfileCompleteScreen';
import { isCompletion } from '@/screens/profile/completion';
import { ProfileEditScreen } from '@/screens/profile/edit/ProfileEditScreen';
import { ProfileScreen } from '@/screens/profile/own/ProfileScreen';
import { AboutTavrineScreen } from '@/screens/settings/AboutTavrineScreen';
import { ChangePasswordScreen } from '@/screens/settings/ChangePasswordScreen';
import { EmailNewsletterScreen } from '@/screens/settings/EmailNewsletterScreen';
import { SettingPreferenceScreen } from '@/screens/settings/SettingPreferenceScreen';
import { SettingScreen } from '@/screens/settings/SettingScreen';
import { AboutTavrineDetail } from '@/screens/web/AboutTavrineDetail';
import type { ProfileRoutes } from '@/types/routes/profile';
import { leftTitle, stackTitle, titleOnly } from '../header/headerSpec';
import type { RouteTable } from '../routeEntry';

export const profileRoutes: RouteTable<ProfileRoutes> = {
  ProfileScreen: {
    screen: () => ProfileScreen,
    once: true,
    stacks: ['profile'],
    header: () => titleOnly(t('My Profile'), { right: { type: 'profile' } }),
  },
  ProfileEditScreen: {
    screen: () => ProfileEditScreen,
    once: true,
    header: ({ source }) => (isCompletion(source) ? null : stackTitle(t('Edit Profile'))),
    in: { profile: { header: ({ source }) => (isCompletion(source) ? null : leftTitle(t('Edit Profile'))) } },
  },
  EditBeautyProfileScreen: {
    screen: () => EditBeautyProfileScreen,
    header: ({ source }) => (isCompletion(source) ? null : stackTitle(t('BEAUTY_PROFILE'))),
    in: {
      review: { header: ({ source }) => (isCompletion(source) ? null : stackTitle('Beauty Profile')) },
      profile: { header: ({ source }) => (isCompletion(source) ? null : leftTitle(t('BEAUTY_PROFILE'))) },
    },
  },
  MyInterestScreen: {
    screen: () => MyInterestScreen,
    header: () => leftTitle(t('MY_INTEREST_TITLE')),
  },
  ProfileCompleteScreen: {
    screen: () => ProfileCompleteScreen,
    header: () => leftTitle(t('PROFILE_COMPLETE')),
  },
  SettingScreen: {
    screen: () => SettingScreen,
    once: true,
    stacks: ['profile'],
    header: () => leftTitle(t('Settings')),
  },
  SettingPreferenceScreen: {
    screen: () => SettingPreferenceScreen,
    header: () => leftTitle(t('Set Notification Title')),
  },
  ChangePasswordScreen: {
    screen: () => ChangePasswordScreen,
    stacks: ['profile'],
    header: () => leftTitle(t('Change Password')),
  },
  EmailNewsletterScreen: {
    screen: () => EmailNewsletterScreen,
    stacks: ['profile'],
    header: () => leftTitle(t('Email Newsletter')),
  },
  AboutTavrineScreen: {
    screen: () => AboutTavrineScreen,
    stacks: ['profile'],
    header: () => leftTitle(t('About Tavrine')),
  },
  AboutTavrineDetailScreen: {
    screen: () => AboutTavrineDetail,
    stacks: ['profile'],
    header: () => leftTitle(t('About Tavrine Detail')),
  },
};
