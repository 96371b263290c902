import { EGiftFilterScreen } from '@/screens/filters/EGiftFilterScreen';
import { FilterScreen } from '@/screens/filters/FilterScreen';
import { ShopCategoryFilterScreen } from '@/screens/filters/ShopCategoryFilterScreen';
import { FlashSaleSearchResult } from '@/screens/search/FlashSaleSearchResult';
import { GlobalSearchScreen } from '@/screens/search/GlobalSearchScreen';
import { LocalSearchResultScreen } from '@/screens/search/LocalSearchResultScreen';
import { SearchResultScreen } from '@/screens/search/SearchResultScreen';
import type { SearchRoutes } from '@/types/routes/search';
import type { RouteTable } from '../routeEntry';

export const searchRoutes: RouteTable<SearchRoutes> = {
  GlobalSearchScreen: {
    screen: () => GlobalSearchScreen,
    stacks: ['shop'],
  },
  SearchResultScreen: {
    screen: () => SearchResultScreen,
    stacks: ['shop'],
  },
  LocalSearchResultScreen: {
    screen: () => LocalSearchResultScreen,
    stacks: ['shop'],
  },
  FlashSaleSearchResult: {
    screen: () => FlashSaleSearchResult,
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
