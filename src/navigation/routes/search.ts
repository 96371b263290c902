import { EGiftFilterScreen } from '@/screens/filters/EGiftFilterScreen';
import { FilterScreen } from '@/screens/filters/FilterScreen';
import { ShopCategoryFilterScreen } from '@/screens/filters/ShopCategoryFilterScreen';
import type { SearchRoutes } from '@/types/routes/search';
import type { RouteTable } from '../routeEntry';

export const searchRoutes: RouteTable<SearchRoutes> = {
  GlobalSearchScreen: {
    stacks: ['shop'],
  },
  SearchResultScreen: {
    stacks: ['shop'],
  },
  LocalSearchResultScreen: {
    stacks: ['shop'],
  },
  FlashSaleSearchResult: {
    stacks: ['shop'],
  },
  FilterScreen: {
    screen: () => FilterScreen,
    stacks: ['root'],
    modal: true,
  },
  ShopCategoryFilterScreen: {
    screen: () => ShopCategoryFilterScreen,
    stacks: ['root'],
    modal: true,
  },
  EGiftFilterScreen: {
    screen: () => EGiftFilterScreen,
    stacks: ['root'],
    modal: true,
  },
};
