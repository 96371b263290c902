import { t } from '@/i18n';
import { BagScreen } from '@/screens/bag/BagScreen';
import { RedeemVoucherScreen } from '@/screens/bag/RedeemVoucherScreen';
import type { BagRoutes } from '@/types/routes/bag';
import { leftTitle } from '../header/headerSpec';
import { MAIN_STACKS, PURCHASE_STACKS, type RouteTable } from '../routeEntry';

export const bagRoutes: RouteTable<BagRoutes> = {
  BagScreen: {
    screen: () => BagScreen,
    stacks: [...MAIN_STACKS, 'guest', 'store'],
    header: () => leftTitle(t('My Shopping Bag')),
    in: { review: { header: () => leftTitle('My Shopping Bag') } },
  },
  RedeemVoucherScreen: {
    screen: () => RedeemVoucherScreen,
    stacks: PURCHASE_STACKS,
  },
};
