import { StackActions } from '@react-navigation/native';
import type { ShopCategoryParams } from '@/types/routes/catalog';
import { pageAddress } from '../address';
import { isValidID } from '../textTests';
import type { LinkTarget } from './linkTarget';

const lastSegment = (path: string) => path.slice(path.lastIndexOf('/') + 1);

const linkedCategory = (ID: string, _id: string, slug: string, type?: string): ShopCategoryParams => ({
  listCat: [],
  ID,
  type: '',
  isFromScreenMapper: true,
  category: { _id, slug, children: [], type },
});

export function openLandingPage(value: string, target: LinkTarget) {
  const { navigation, category_type, fromBanner, isCampaignToCampaign } = target;
  // What climbs out of its folder is no page's address, and must not be cut to one.
  const path = value.split('/').includes('..') ? value : pageAddress(value);
  const slug = lastSegment(path);

  if (path.includes('promo')) {
    navigation.navigate('ShopCategoryScreen', {
      ...linkedCategory(path, slug, slug, category_type),
      isPromotion: true,
    });
    return;
  }

  const route = path.includes('campaign') ? 'CampaignScreen' : 'CampaignPromotionScreen';
  if (fromBanner || isCampaignToCampaign) {
    // A tab's first screen stays: without the home, nothing would lead back to the other tabs.
    navigation.dispatch(({ index }) => StackActions[index > 0 ? 'replace' : 'push'](route, { slug }));
  } else {
    navigation.navigate(route, { slug });
  }
}

export function openCategory(id: string, { navigation, pageType, url, category_type }: LinkTarget) {
  navigation.navigate('ShopCategoryScreen', {
    ...linkedCategory(id, id, lastSegment(pageAddress(url ?? '')) || id, category_type),
    type: pageType === 'product_by_main_category' ? 'CAT_PARENT' : '',
  });
}

/** Empty when the address is that of the bare site and names no brand. */
function brandSlugOf(url: string) {
  const slug = lastSegment(pageAddress(url));
  return /tavrine|www/.test(slug) ? '' : slug;
}

export function openBrand(value: string, { navigation, url, tab, headerTitle }: LinkTarget) {
  navigation.navigate('BrandsScreen', {
    brand: { _id: value, slug: isValidID(value) ? brandSlugOf(url ?? '') : value },
    title: headerTitle,
    isNoTitle: true,
    tab: tab === 'product' ? 'products' : tab || 'home',
  });
}

export function openProduct(slug: string, { navigation, headerTitle, data }: LinkTarget) {
  const { size, variant, shade } = data ?? {};
  navigation.navigate('ProductDetailScreen', {
    title: headerTitle,
    slug,
    size,
    variant,
    shade,
  });
}
