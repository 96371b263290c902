import { useNavigation } from '@react-navigation/native';
import { svgIcons } from '@/assets';
import { useSignInGate } from '@/hooks/useSignInGate';

/** Each entry shows unless its flag is false. */
export interface MenuOptions {
  isShowBackHome?: boolean;
  isShowShopByCategories?: boolean;
  isShowShopByBrands?: boolean;
  isShowWishlist?: boolean;
  isShowShare?: boolean;
  /** The menu belongs to the review side. */
  isReview?: boolean;
  /** The home entry first goes back one screen. */
  popBackToHome?: boolean;
}

/** `share` is absent on a page that has no link. */
export function useMenuEntries(options: MenuOptions, share: (() => void) | undefined) {
  const navigation = useNavigation();
  const gate = useSignInGate();
  const { isReview, popBackToHome } = options;
  const home = isReview ? 'ReviewScreen' : 'ShopScreen';

  return [
    {
      shown: options.isShowBackHome,
      icon: svgIcons.HOME_MENU_POP_OVER,
      label: isReview ? 'Back to Review Home' : 'Back to Home',
      run() {
        if (popBackToHome) navigation.goBack();
        navigation.navigate(home);
      },
    },
    {
      shown: options.isShowShopByCategories,
      icon: svgIcons.CATEGORY_MENU_POP_OVER,
      label: isReview ? 'Explore by Categories' : 'Shop by Categories',
      run: () => navigation.navigate('ExpByCategoriesScreen', { screen: home, source: home }),
    },
    {
      shown: options.isShowShopByBrands,
      icon: svgIcons.BRANDS_MENU_POP_OVER,
      label: isReview ? 'Explore by Brands' : 'Shop by Brands',
      run: () => navigation.navigate('ExpByBrandsScreen', { screen: home, source: home }),
    },
    {
      shown: options.isShowWishlist,
      icon: svgIcons.WISHLIST_MENU_POP_OVER,
      label: 'Wishlist',
      run: () => gate(() => navigation.navigate('WishListScreen')),
    },
    {
      shown: share ? options.isShowShare : false,
      icon: svgIcons.SHARE_MENU_POP_OVER,
      label: 'Share',
      run: () => share?.(),
    },
  ].filter(({ shown }) => shown !== false);
}
