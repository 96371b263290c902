import { t } from '@/i18n';
import { ScanProductScreen } from '@/screens/scan/ScanProductScreen';
import { AvailableStoreListScreen } from '@/screens/stores/AvailableStoreListScreen';
import { OurStoreScreen } from '@/screens/stores/OurStoreScreen';
import { SelectStoreScreen } from '@/screens/stores/SelectStoreScreen';
import { TavrineStoreScreen } from '@/screens/stores/TavrineStoreScreen';
import type { OfflineStoreRoutes } from '@/types/routes/offlineStores';
import { leftTitle, stackTitle, titleOnly } from '../header/headerSpec';
import { BAG, BAG_MENU } from '../header/rightParts';
import { PRODUCT_STACKS, type RouteTable } from '../routeEntry';

export const offlineStoreRoutes: RouteTable<OfflineStoreRoutes> = {
  OurStoreScreen: {
    screen: () => OurStoreScreen,
    stacks: ['shop', 'profile', 'store'],
    header: () => leftTitle('Our Store'),
    in: { store: { header: () => titleOnly(t('Our Store'), { right: BAG, flat: true }) } },
  },
  TavrineStoreScreen: {
    screen: () => TavrineStoreScreen,
    stacks: ['shop'],
    header: () => leftTitle('Tavrine Store'),
  },
  SelectStoreScreen: {
    screen: () => SelectStoreScreen,
    stacks: ['shop'],
    header: () => leftTitle('Select Store'),
  },
  AvailableStoreListScreen: {
    screen: () => AvailableStoreListScreen,
    stacks: PRODUCT_STACKS,
    header: () => leftTitle(t('Available at store'), { right: BAG_MENU }),
  },
  ScanProductScreen: {
    screen: () => ScanProductScreen,
    stacks: ['scan'],
    header: () => stackTitle('Scan', { flat: true }),
  },
};
