import { t } from '@/i18n';
import { EGiftConfirmScreen } from '@/screens/egift/confirm/EGiftConfirmScreen';
import { ProductDetailEGiftStepOneScreen } from '@/screens/egift/design/ProductDetailEGiftStepOneScreen';
import { EGiftListScreen } from '@/screens/egift/list/EGiftListScreen';
import { ProductDetailEGiftStepTwoScreen } from '@/screens/egift/recipient/ProductDetailEGiftStepTwoScreen';
import type { EGiftRoutes } from '@/types/routes/egift';
import { leftTitle } from '../header/headerSpec';
import { BAG_MENU, SEARCH_BAG_MENU } from '../header/rightParts';
import type { RouteTable } from '../routeEntry';

export const egiftRoutes: RouteTable<EGiftRoutes> = {
  EGiftListScreen: {
    screen: () => EGiftListScreen,
    header: () => leftTitle(t('EGIFT_CARD_TITLE'), { right: SEARCH_BAG_MENU }),
  },
  ProductDetailEGiftStepOneScreen: {
    screen: () => ProductDetailEGiftStepOneScreen,
    header: ({ title }) => leftTitle(title ?? '', { right: BAG_MENU }),
  },
  ProductDetailEGiftStepTwoScreen: {
    screen: () => ProductDetailEGiftStepTwoScreen,
    header: ({ title }) => leftTitle(title ?? '', { right: BAG_MENU }),
  },
  EGiftConfirmScreen: {
    screen: () => EGiftConfirmScreen,
    header: () => leftTitle(t('Confirmation')),
  },
};
