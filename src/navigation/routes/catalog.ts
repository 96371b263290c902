import { t } from '@/i18n';
import { BestSellerProductMoreProduct } from '@/screens/catalog/bestSellers/BestSellerProductMoreProduct';
import { BestSellerScreen } from '@/screens/catalog/bestSellers/BestSellerScreen';
import { DefaultBestSellerScreen } from '@/screens/catalog/bestSellers/DefaultBestSellerScreen';
import { BrandsScreen } from '@/screens/catalog/brand/BrandsScreen';
import { ListProductScreen } from '@/screens/catalog/category/ListProductScreen';
import { ShopCategoryScreen } from '@/screens/catalog/category/ShopCategoryScreen';
import { SeeAllProductScreen } from '@/screens/catalog/lists/SeeAllProductScreen';
import { NewArrivalScreen } from '@/screens/catalog/newArrivals/NewArrivalScreen';
import { BrandOriginScreen } from '@/screens/catalog/origin/BrandOriginScreen';
import { BrandOriginReviewScreen } from '@/screens/discovery/catalog/BrandOriginReviewScreen';
import { BrandsReviewScreen } from '@/screens/discovery/catalog/BrandsReviewScreen';
import type { CatalogRoutes } from '@/types/routes/catalog';
import { capitalizeFirstLetter, capitalizeFirstLetterEachWord } from '@/utils/text';
import { leftTitle, stackTitle } from '../header/headerSpec';
import { BAG_MENU, isSmallAndroidPhone, REVIEW_SEARCH_MENU, SEARCH_BAG_MENU } from '../header/rightParts';
import { MAIN_AND_GUEST, type RouteTable } from '../routeEntry';

// In the Review stack the two brand routes open the review side's pages, never the shop's.
export const catalogRoutes: RouteTable<CatalogRoutes> = {
  BrandsScreen: {
    screen: () => BrandsScreen,
    stacks: MAIN_AND_GUEST,
    header: ({ title }) => leftTitle(title ?? '', { right: { ...SEARCH_BAG_MENU, isSmallAndroidPhone } }),
    in: {
      review: {
        screen: () => BrandsReviewScreen,
        header: ({ title }) => leftTitle(capitalizeFirstLetter(title) ?? '', { right: REVIEW_SEARCH_MENU }),
      },
      guest: { header: () => stackTitle('', { right: SEARCH_BAG_MENU }) },
    },
  },
  BrandOriginScreen: {
    screen: () => BrandOriginScreen,
    stacks: MAIN_AND_GUEST,
    header: ({ title }) => leftTitle(capitalizeFirstLetterEachWord(title) ?? '', { right: SEARCH_BAG_MENU }),
    in: {
      review: { screen: () => BrandOriginReviewScreen },
      guest: {
        header: ({ title }) =>
          stackTitle(capitalizeFirstLetterEachWord(title), { right: SEARCH_BAG_MENU, flat: true }),
      },
    },
  },
  ShopCategoryScreen: {
    screen: () => ShopCategoryScreen,
    isNearHome: true,
    stacks: MAIN_AND_GUEST,
    header: (params) =>
      leftTitle(params.title ?? '', {
        right: { ...SEARCH_BAG_MENU, params, isSmallAndroidPhone },
        titleShare: 0.5,
      }),
    in: {
      guest: { header: (params) => stackTitle(params.title, { right: { ...SEARCH_BAG_MENU, params } }) },
    },
  },
  ListProductScreen: {
    screen: () => ListProductScreen,
    header: ({ title }) => stackTitle(title, { right: BAG_MENU }),
  },
  NewArrivalScreen: {
    screen: () => NewArrivalScreen,
    header: () => leftTitle(t('New Arrivals'), { right: SEARCH_BAG_MENU, flat: true }),
  },
  BestSellerScreen: {
    screen: () => BestSellerScreen,
    header: () => leftTitle(t('BEST_SELLER_TITLE'), { right: SEARCH_BAG_MENU }),
  },
  BestSellerProductMoreProduct: {
    screen: () => BestSellerProductMoreProduct,
    header: () => leftTitle(t('BEST_SELLER_TITLE'), { right: BAG_MENU }),
  },
  DefaultBestSellerScreen: {
    screen: () => DefaultBestSellerScreen,
    header: () => leftTitle(t('BEST_SELLER_TITLE'), { right: BAG_MENU }),
  },
  SeeAllProductScreen: {
    screen: () => SeeAllProductScreen,
    header: () => stackTitle('All Product'),
  },
};
