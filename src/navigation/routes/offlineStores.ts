import { t } from '@/i18n';
import { AvailableStoreListScreen } from '@/screens/offlineStores/AvailableStoreListScreen';
import { OurStoreScreen } from '@/screens/offlineStores/OurStoreScreen';
import { SelectStoreScreen } from '@/screens/offlineStores/SelectStoreScreen';
import { TavrineStoreScreen } from '@/screens/offlineStores/TavrineStoreScreen';
import { ScanProductScreen } from '@/screens/scan/ScanProductScreen';
import type { OfflineStoreRoutes } from '@/types/routes/offlineStores';
import { leftTitle, stackTitle, titleOnly } from '../header/headerSpec';
import { BAG, BAG_MENU } from '../header/rightParts';
import { MAIN_AND_GUEST, type RouteTable } from '../routeEntry';

export const offlineStoreRoutes: RouteTable<OfflineStoreRoutes> = {
  OurStoreScreen: {
    screen: () => OurStoreScreen,
    once: true,
    header: () => leftTitle('Our Store'),
    in: { store: { header: () => titleOnly(t('Our Store'), { right: BAG, flat: true }) } },
  },
  TavrineStoreScreen: {
    screen: () => TavrineStoreScreen,
    header: () => leftTitle('Tavrine Store'),
  },
  SelectStoreScreen: {
    screen: () => SelectStoreScreen,
    header: () => leftTitle('Select Store'),
  },
  AvailableStoreListScreen: {
    screen: () => AvailableStoreListScreen,
    stacks: MAIN_AND_GUEST,
    header: () => leftTitle(t('Available at store'), { right: BAG_MENU }),
  },
  ScanProductScreen: {
    screen: () => ScanProductScreen,
    once: true,
    stacks: ['scan'],
    header: () => stackTitle('Scan', { flat: true }),
  },
};
