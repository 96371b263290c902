import { ShopHome } from '@/screens/home/ShopHome';
import type { HomeRoutes } from '@/types/routes/home';
import type { RouteTable } from '../routeEntry';

export const homeRoutes: RouteTable<HomeRoutes> = {
  ShopScreen: {
    screen: () => ShopHome,
    once: true,
    stacks: ['shop'],
  },
};
