import { t } from '@/i18n';
import { ScanProductScreen } from '@/screens/scan/ScanProductScreen';
import { AvailableStoreListScreen } from '@/screens/stores/AvailableStoreListScreen';
import { OurStoreScreen } from '@/screens/stores/OurStoreScreen';
import { SelectStoreScreen } from '@/screens/stores/SelectStoreScreen';
import { TavrineStoreScreen } from '@/screens/stores/TavrineStoreScreen';
import type { OfflineStoreRoutes } from '@/types/routes/offlineStores';
import { leftTitle, stackTitle, titleOnly } from '../header/headerSpec';
import { BAG, BAG_MENU } from '../header/rightParts';
import { MAIN_AND_GUEST, type RouteTable } from '../routeEntry';

export const offlineStoreRoutes: RouteTable<OfflineStoreRoutes> = {
  OurStoreScreen: {
    screen: () => OurStoreScreen,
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
    stacks: ['scan'],
    header: () => stackTitle('Scan', { flat: true }),
  },
};
