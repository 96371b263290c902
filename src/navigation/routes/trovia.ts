import { AboutKivoTroviaScreen } from '@/screens/trovia/AboutKivoTroviaScreen';
import { KivoTroviaExclusiveProductScreen } from '@/screens/trovia/KivoTroviaExclusiveProductScreen';
import { KivoTroviaScreen } from '@/screens/trovia/KivoTroviaScreen';
import { MyRewardsScreen } from '@/screens/trovia/MyRewardsScreen';
import type { TroviaRoutes } from '@/types/routes/trovia';
import { leftTitle } from '../header/headerSpec';
import { BAG } from '../header/rightParts';
import type { RouteTable } from '../routeEntry';

export const troviaRoutes: RouteTable<TroviaRoutes> = {
  KivoTroviaScreen: {
    screen: () => KivoTroviaScreen,
    once: true,
  },
  KivoTroviaExclusiveProductScreen: {
    screen: () => KivoTroviaExclusiveProductScreen,
    header: () => leftTitle('Exclusive Products', { right: BAG }),
  },
  MyRewardsScreen: {
    screen: () => MyRewardsScreen,
  },
  AboutKivoTroviaScreen: {
    screen: () => AboutKivoTroviaScreen,
  },
};
