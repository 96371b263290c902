import { t } from '@/i18n';
import type { LoyaltyRoutes } from '@/types/routes/loyalty';
import { leftTitle, stackTitle } from '../header/headerSpec';
import type { RouteTable } from '../routeEntry';

const contactsHeader = (buttonTitle: string, buttonOnPress?: () => void) =>
  leftTitle(t('CHECKYOUR_CONTACT_SCREEN_TEXT'), {
    right: { type: 'right', threedots: false, buttonTitle, buttonOnPress },
    flat: true,
  });

export const loyaltyRoutes: RouteTable<LoyaltyRoutes> = {
  KivoLustrelScreen: {
    stacks: ['shop', 'profile'],
  },
  KIVOSeeAllBenefitsScreen: {
    stacks: ['shop', 'profile'],
    header: () => stackTitle(t('See All Benefits')),
    in: { profile: { header: () => leftTitle(t('See All Benefits')) } },
  },
  KivoPointDetailsScreen: {
    stacks: ['shop', 'profile'],
    header: () => leftTitle(t('KIVO Points')),
  },
  AboutKivoLustrel: {
    stacks: ['shop', 'profile'],
    header: () => leftTitle(t('About KIVO Lustrel')),
  },
  GetMemberScreen: {
    stacks: ['shop', 'profile'],
    header: () => leftTitle(t('GET_MEMBER_TITLE_SCREEN')),
  },
  ReferalStatusScreen: {
    stacks: ['shop', 'profile'],
    header: () => leftTitle(t('REFERRAL_STATUS_SCREEN_TITLE')),
  },
  CheckYourContactStepOneScreen: {
    stacks: ['shop', 'profile'],
    header: ({ buttonOnPress }) => contactsHeader('CHECKYOUR_CONTACT_HEADER_NEXT_BUTTON_TEXT', buttonOnPress),
  },
  CheckYourContactStepTwoScreen: {
    stacks: ['shop', 'profile'],
    header: ({ buttonOnPress }) => contactsHeader('CHECKYOUR_CONTACT_HEADER_DONE_BUTTON_TEXT', buttonOnPress),
  },
};
