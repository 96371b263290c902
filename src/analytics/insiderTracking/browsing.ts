import { insider } from '@/platform/insider';
import type { Product, ProductCombination } from '@/types/product';
import { tracker } from '../tracker';
import { asAmount, asText } from '../values';
import { PARSE_INSIDER_PRODUCT, PARSE_INSIDER_TAXONOMY } from './products';

interface Listing {
  parent?: string;
  type?: string;
  title?: string;
  headerTitle?: string;
}

export const insiderVisitHomepage = tracker(() => insider.visitHomePage());

export const insiderVisitProductDetailPage = tracker(
  (product: Product, vietnam: boolean, combination?: ProductCombination | null) =>
    insider.visitProductDetailPage(PARSE_INSIDER_PRODUCT(product, vietnam, combination)),
);

export const insiderVisitListingPage = tracker(({ parent, type, title, headerTitle }: Listing) => {
  const path = [parent];
  if (type === 'CAT_CHILD') path.push(title);
  if (type === 'CAT_G_CHILD') path.push(headerTitle, title);
  insider.visitListingPage(path.map(asText).filter(Boolean));
});

export const insiderBrandPageView = tracker((brandName?: string) =>
  insider.tagEvent('brand_page_view', { brand_name: asText(brandName) }),
);

export const insiderSearchEvent = tracker((keyword: string) => insider.tagEvent('search', { keyword }));

export const insiderAddtoWishlist = tracker((product: Product) => {
  const combination = product.default_combination;
  insider.tagEvent('add_to_wishlist', {
    default_category: asText(product.default_category?.name),
    id: asText(combination?.tracker_combination_name),
    brand_name: asText(product.brand?.name),
    taxonomy: PARSE_INSIDER_TAXONOMY(product.categories),
    product_image_url: asText(product.images?.[0]?.url),
    groupcode: asText(product.id),
    unit_price: asAmount(combination?.price),
    unit_sale_price: { decimal: asAmount(combination?.price_after_discount || combination?.price) },
    name: asText(product.name),
    url: asText(product.url_tavrine),
  });
});
