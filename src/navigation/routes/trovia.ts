import type { TroviaRoutes } from '@/types/routes/trovia';
import { leftTitle } from '../header/headerSpec';
import { BAG } from '../header/rightParts';
import type { RouteTable } from '../routeEntry';

export const troviaRoutes: RouteTable<TroviaRoutes> = {
  KivoTroviaScreen: {
    stacks: ['shop', 'profile'],
  },
  KivoTroviaExclusiveProductScreen: {
    stacks: ['shop', 'profile'],
    header: () => leftTitle('Exclusive Products', { right: BAG }),
  },
  MyRewardsScreen: {
    stacks: ['shop', 'profile'],
  },
  AboutKivoTroviaScreen: {
    stacks: ['shop', 'profile'],
  },
};
