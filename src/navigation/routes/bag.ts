import { t } from '@/i18n';
import { BagScreen } from '@/screens/bag/BagScreen';
import { RedeemVoucherScreen } from '@/screens/bag/RedeemVoucherScreen';
import type { BagRoutes } from '@/types/routes/bag';
import { leftTitle } from '../header/headerSpec';
import { MAIN_AND_GUEST, type RouteTable } from '../routeEntry';

export const bagRoutes: RouteTable<BagRoutes> = {
  BagScreen: {
    screen: () => BagScreen,
    once: true,
    isNearHome: true,
    stacks: MAIN_AND_GUEST,
    header: () => leftTitle(t('My Shopping Bag')),
    in: { review: { header: () => leftTitle('My Shopping Bag') } },
  },
  RedeemVoucherScreen: {
    screen: () => RedeemVoucherScreen,
    once: true,
  },
};
