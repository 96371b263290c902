import { t } from '@/i18n';
import type { OfflineStoreRoutes } from '@/types/routes/offlineStores';
import { leftTitle, stackTitle, titleOnly } from '../header/headerSpec';
import { BAG, BAG_MENU } from '../header/rightParts';
import type { RouteTable } from '../routeEntry';

export const offlineStoreRoutes: RouteTable<OfflineStoreRoutes> = {
  OurStoreScreen: {
    stacks: ['shop', 'profile', 'store'],
    header: () => leftTitle('Our Store'),
    in: { store: { header: () => titleOnly(t('Our Store'), { right: BAG, flat: true }) } },
  },
  TavrineStoreScreen: {
    stacks: ['shop'],
    header: () => leftTitle('Tavrine Store'),
  },
  SelectStoreScreen: {
    stacks: ['shop'],
    header: () => leftTitle('Select Store'),
  },
  AvailableStoreListScreen: {
    stacks: ['shop', 'review'],
    header: () => leftTitle(t('Available at store'), { right: BAG_MENU }),
  },
  ScanProductScreen: {
    stacks: ['scan'],
    header: () => stackTitle('Scan', { flat: true }),
  },
};
