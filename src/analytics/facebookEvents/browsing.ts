import { device } from '@/platform/device';
import { facebook } from '@/platform/facebook';
import type { Product } from '@/types/product';
import { getCombinationInfo } from '@/utils/variantTexts';
import { tracker } from '../tracker';
import { asAmount, asText, categoryNames, currencyCode } from '../values';

const trackerId = (product: Product) =>
  asText(product.default_combination?.tracker_combination_name).toLowerCase();

const salePrice = (product: Product) => asAmount(product.default_combination?.price_after_discount);

function productParameters(product: Product) {
  const { parent, child } = categoryNames(product.categories);
  return {
    fb_content_type: 'product',
    fb_currency: currencyCode(),
    fb_content: JSON.stringify([{ id: trackerId(product), quantity: '1' }]),
    Brand: asText(product.brand?.name),
    Category_Parent: parent,
    Category_Child: child,
    Category: asText(product.default_category?.name),
    Id: asText(product.id),
    Product_Name: asText(product.name),
  };
}

export const facebookViewContent = tracker((product: Product) =>
  facebook.logEvent('fb_mobile_content_view', productParameters(product), salePrice(product)),
);

export const facebookAddToCart = tracker((product: Product) =>
  facebook.logEvent(
    'fb_mobile_add_to_cart',
    productParameters(product),
    salePrice(product) || asAmount(product.combination?.price_after_discount),
  ),
);

export const facebookAddToWishlist = tracker((product: Product) =>
  facebook.logEvent(
    'fb_mobile_add_to_wishlist',
    {
      ...productParameters(product),
      fb_content_id: trackerId(product),
      App_Version: device.appVersion,
      Category_GrandChild: categoryNames(product.categories).grandchild,
      // The blank before "No" is part of the value.
      Unwishlist: product.wishlisted ? 'Yes' : ' No',
      Combination_Name: getCombinationInfo(product).combinationName,
    },
    salePrice(product),
  ),
);

export const facebookSearch = tracker((keyword: string, found: boolean) =>
  facebook.logEvent('fb_mobile_search', {
    fb_search_string: keyword,
    App_Version: device.appVersion,
    SearchResult: found,
  }),
);
