import { EGiftFilterScreen } from '@/screens/filters/EGiftFilterScreen';
import { FilterScreen } from '@/screens/filters/FilterScreen';
import { ShopCategoryFilterScreen } from '@/screens/filters/ShopCategoryFilterScreen';
import { FlashSaleSearchResult } from '@/screens/search/FlashSaleSearchResult';
import { GlobalSearchScreen } from '@/screens/search/GlobalSearchScreen';
import { LocalSearchResultScreen } from '@/screens/search/LocalSearchResultScreen';
import { SearchResultScreen } from '@/screens/search/SearchResultScreen';
import type { SearchRoutes } from '@/types/routes/search';
import { MAIN_STACKS, type RouteTable } from '../routeEntry';

export const searchRoutes: RouteTable<SearchRoutes> = {
  GlobalSearchScreen: {
    screen: () => GlobalSearchScreen,
    isNearHome: true,
    // The Review tab has a search of its own, and leaves the shop's to the Shop tab.
    stacks: MAIN_STACKS.filter((stack) => stack !== 'review'),
  },
  SearchResultScreen: {
    screen: () => SearchResultScreen,
  },
  LocalSearchResultScreen: {
    screen: () => LocalSearchResultScreen,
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
