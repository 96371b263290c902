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
    stacks: ['root'],
    modal: true,
  },
  ShopCategoryFilterScreen: {
    stacks: ['root'],
    modal: true,
  },
  EGiftFilterScreen: {
    stacks: ['root'],
    modal: true,
  },
};
