import type { ProductReferral } from '@/types/analytics';
import {
  PEOPLE_ALSO_BUY,
  PRODUCT_INITIAL_SEARCH,
  PRODUCT_POPULAR,
  PRODUCT_RECOMENDED,
  PRODUCT_TRENDING,
} from './constants';

type Routes = readonly { name: string }[] | undefined;

const PAGE_NAMES: Partial<Record<string, string>> = {
  ShopScreen: 'Shop page',
  ShopCategoryScreen: 'Category page',
  BrandsScreen: 'Brands page',
  NewArrivalScreen: 'New Arrivals page',
  BestSellerScreen: 'Best Seller page',
  GlobalSearchScreen: 'Search Suggestions Page',
  EGiftListScreen: 'e-Gift Card Page',
  FlashSaleDetailScreen: 'Flash Sale See More Page',
  NewsfeedScreen: 'Newsfeed Page',
  CollectionDetailsScreen: 'Detail Collection Page',
  ProfileScreen: 'My Profile',
  SearchResultScreen: 'Search Result Page',
  ReviewScreen: 'Review Page',
  CategoriesScreen: 'Categories Review Page',
  BrandsReviewScreen: 'Brands Review Page',
  BagScreen: 'My Shopping Bag Page',
  ScanProduct: 'Scan Detail Product Page',
  CampaignScreen: 'Campaign Landing Page',
  YourWishlist: 'Wishlist Page',
  ProductDetailScreen: 'Product Detail Page',
};

// First match wins.
const RAILS = [
  { flag: 'isProductRecomended', referrer: PRODUCT_RECOMENDED },
  { flag: 'isPeopleAlsoBuy', referrer: PEOPLE_ALSO_BUY },
  { flag: 'isProductTrending', referrer: PRODUCT_TRENDING },
  { flag: 'isProductPopular', referrer: PRODUCT_POPULAR },
  { flag: 'isSearchInitial', referrer: PRODUCT_INITIAL_SEARCH },
] as const;

export const PARSE_SOURCE = (routeName?: string | null) =>
  routeName ? (PAGE_NAMES[routeName] ?? routeName) : '';

export const PARSE_CURRENT_ROUTE = (routes: Routes) => routes?.at(-1)?.name ?? '';

/** The route the user came from. The brand page serves both sides of the app, and is told apart by its stack. */
export function PARSE_ROUTES(routes: Routes) {
  const previous = routes?.at(-2)?.name ?? '';
  return previous === 'BrandsScreen' && routes?.[0]?.name === 'ReviewScreen'
    ? 'BrandsReviewScreen'
    : previous;
}

export const productReferrer = (referral: ProductReferral) =>
  RAILS.find(({ flag }) => referral[flag])?.referrer ?? PARSE_SOURCE(referral.source);
