import { t } from '@/i18n';
import type { EGiftRoutes } from '@/types/routes/egift';
import { leftTitle } from '../header/headerSpec';
import { BAG_MENU, SEARCH_BAG_MENU } from '../header/rightParts';
import type { RouteTable } from '../routeEntry';

export const egiftRoutes: RouteTable<EGiftRoutes> = {
  EGiftListScreen: {
    stacks: ['shop'],
    header: () => leftTitle(t('EGIFT_CARD_TITLE'), { right: SEARCH_BAG_MENU }),
  },
  ProductDetailEGiftStepOneScreen: {
    stacks: ['shop', 'profile'],
    header: ({ title }) => leftTitle(title ?? '', { right: BAG_MENU }),
  },
  ProductDetailEGiftStepTwoScreen: {
    stacks: ['shop'],
    header: ({ title }) => leftTitle(title ?? '', { right: BAG_MENU }),
  },
  EGiftConfirmScreen: {
    stacks: ['shop'],
    header: () => leftTitle(t('Confirmation')),
  },
};
