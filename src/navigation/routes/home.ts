import type { HomeRoutes } from '@/types/routes/home';
import type { RouteTable } from '../routeEntry';

export const homeRoutes: RouteTable<HomeRoutes> = {
  ShopScreen: {
    stacks: ['shop'],
  },
};
