import { EGiftFilterScreen } from '@/screens/filters/EGiftFilterScreen';
import { FilterScreen } from '@/screens/filters/FilterScreen';
import { ShopCategoryFilterScreen } from '@/screens/filters/ShopCategoryFilterScreen';
import { FlashSaleSearchResult } from '@/screens/search/FlashSaleSearchResult';
import { GlobalSearchScreen } from '@/screens/search/GlobalSearchScreen';
import { LocalSearchResultScreen } from '@/screens/search/LocalSearchResultScreen';
import { SearchResultScreen } from '@/screens/search/SearchResultScreen';
import type { SearchRoutes } from '@/types/routes/search';
import { MAIN_AND_GUEST, type RouteTable } from '../routeEntry';

export const searchRoutes: RouteTable<SearchRoutes> = {
  GlobalSearchScreen: {
    screen: () => GlobalSearchScreen,
    stacks: MAIN_AND_GUEST,
    isNearHome: true,
  },
  SearchResultScreen: {
    screen: () => SearchResultScreen,
    stacks: MAIN_AND_GUEST,
  },
  LocalSearchResultScreen: {
    screen: () => LocalSearchResultScreen,
    stacks: MAIN_AND_GUEST,
  },
  FlashSaleSearchResult: {
    screen: () => FlashSaleSearchResult,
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
