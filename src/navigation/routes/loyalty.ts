import { t } from '@/i18n';
import { AboutKivoLustrel } from '@/screens/loyalty/about/AboutKivoLustrel';
import { KIVOSeeAllBenefits } from '@/screens/loyalty/benefits/KIVOSeeAllBenefits';
import { KivoPointDetailsScreen } from '@/screens/loyalty/points/KivoPointDetailsScreen';
import { KivoLustrelScreen } from '@/screens/loyalty/tier/KivoLustrelScreen';
import { CheckYourContactStepOneScreen } from '@/screens/referral/contacts/CheckYourContactStepOneScreen';
import { CheckYourContactStepTwoScreen } from '@/screens/referral/contacts/CheckYourContactStepTwoScreen';
import { GetMemberScreen } from '@/screens/referral/getMember/GetMemberScreen';
import { ReferalStatusScreen } from '@/screens/referral/status/ReferalStatusScreen';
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
    screen: () => KivoLustrelScreen,
    once: true,
  },
  KIVOSeeAllBenefitsScreen: {
    screen: () => KIVOSeeAllBenefits,
    header: () => stackTitle(t('See All Benefits')),
    in: { profile: { header: () => leftTitle(t('See All Benefits')) } },
  },
  KivoPointDetailsScreen: {
    screen: () => KivoPointDetailsScreen,
    header: () => leftTitle(t('KIVO Points')),
  },
  AboutKivoLustrel: {
    screen: () => AboutKivoLustrel,
    header: () => leftTitle(t('About KIVO Lustrel')),
  },
  GetMemberScreen: {
    screen: () => GetMemberScreen,
    once: true,
    header: () => leftTitle(t('GET_MEMBER_TITLE_SCREEN')),
  },
  ReferalStatusScreen: {
    screen: () => ReferalStatusScreen,
    header: () => leftTitle(t('REFERRAL_STATUS_SCREEN_TITLE')),
  },
  CheckYourContactStepOneScreen: {
    screen: () => CheckYourContactStepOneScreen,
    header: ({ buttonOnPress }) => contactsHeader('CHECKYOUR_CONTACT_HEADER_NEXT_BUTTON_TEXT', buttonOnPress),
  },
  CheckYourContactStepTwoScreen: {
    screen: () => CheckYourContactStepTwoScreen,
    header: ({ buttonOnPress }) => contactsHeader('CHECKYOUR_CONTACT_HEADER_DONE_BUTTON_TEXT', buttonOnPress),
  },
};
