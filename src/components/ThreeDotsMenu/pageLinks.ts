import type { Brand } from '@/types/brand';
import type { Category } from '@/types/category';
import type { RouteName, RouteParams } from '@/types/navigation';
import type { Product } from '@/types/product';
import type { ShopCategoryParams } from '@/types/routes/catalog';
import type { ShortLinkRequest } from '@/types/trackers';
import { encodeSegment } from '@/utils/address';
import { generateDeeplink } from '@/utils/shareLinks';
import { convertToUrlFriendly } from '@/utils/text';
import { findByID, findFirstParent } from '@/utils/tree';

interface SharedPage {
  /** The segments of its address on the shop's web site. */
  path: (string | number)[];
  /** What the incoming-link controller reads back. */
  fields: ShortLinkRequest['controlParams'];
  description?: string;
}

/** What the page in front holds, which its parameters may not name. */
export interface ShownRecords {
  product?: Pick<Product, 'default_category'> | null;
  category?: Pick<Category, 'name' | 'slug'> | null;
  brand?: Pick<Brand, '_id' | 'name' | 'slug'> | null;
}

const fixedPage = (segment: string, category_name: string, description?: string) => (): SharedPage => ({
  path: [segment],
  fields: { category_name },
  description,
});

const campaignPage =
  (segment: string, category_name: string) =>
  ({ slug = '' }: { slug?: string }): SharedPage => ({
    path: [segment, slug],
    fields: { category_name, id: slug },
    description: ' Campaign',
  });

const eGiftPage = ({
  slug,
  id,
  title,
}: {
  slug: string;
  id?: string | number;
  title?: string;
}): SharedPage => ({
  path: ['e-gift-card', slug],
  fields: { category_name: 'e-gift-card', product_id: id ?? slug, product_name: title },
});

function categoryPage(
  { type = '', listCat, ID, title, slug: ownSlug }: ShopCategoryParams,
  { category }: ShownRecords,
): SharedPage {
  const isNested = type === 'CAT_CHILD' || type === 'CAT_G_CHILD';
  const found = category ?? (isNested ? findByID(listCat, ID) : findFirstParent(listCat, ID));
  const { name = '', slug = '' } = found ?? { name: title, slug: ownSlug };
  return {
    path: [slug],
    fields: { category_name: 'category', product_id: slug, category_type: type },
    description: ` Category ${name}`,
  };
}

const E_GIFT_LIST = '2341-e-gift-card';

const PAGES: { [Name in RouteName]?: (params: RouteParams[Name], shown: ShownRecords) => SharedPage } = {
  PromotionScreen: fixedPage('promo', 'payment_promo'),
  NewArrivalScreen: fixedPage('just-arrived', 'new_arrival'),
  BestSellerScreen: fixedPage('best-seller', 'best_seller', ' Best Seller'),
  ChatWithUsScreen: fixedPage('chat_with_us', 'chat_with_us', 'Chat with Us'),
  CampaignPromotionScreen: campaignPage('promotion', 'NATIVECAMPAIGN'),
  CampaignScreen: campaignPage('campaign', 'NATIVECAMPAIGN_V2'),
  ProductDetailScreen: ({ slug, id, product_id, title }, { product }) => ({
    path: [convertToUrlFriendly(product?.default_category?.name || 'product'), slug],
    fields: { category_name: 'detail_page', product_id: product_id ?? id ?? slug, product_name: title },
  }),
  DetailProductReviewScreen: ({ id, title }) => ({
    path: ['product', id],
    fields: { category_name: 'review_detail_page', product_id: id, product_name: title },
  }),
  BrandsScreen({ brand, id }, shown) {
    const record = shown.brand?._id === brand._id ? shown.brand : undefined;
    const name = brand.name || record?.name || '';
    return {
      path: [brand.slug || record?.slug || ''],
      fields: { category_name: 'brand', product_id: brand._id || id, name },
      description: ` Brand ${name}`,
    };
  },
  ShopCategoryScreen: categoryPage,
  CategoriesScreen: ({ slug = '', categoryMain }) => ({
    path: [slug],
    fields: { category_name: 'category', product_id: slug },
    description: ` Category ${categoryMain ? categoryMain.name : ''}`,
  }),
  EGiftListScreen: () => ({
    path: [E_GIFT_LIST],
    fields: { category_name: 'egift_card', product_id: E_GIFT_LIST },
    description: ' e-Gift Card ',
  }),
  ProductDetailEGiftStepOneScreen: eGiftPage,
  ProductDetailEGiftStepTwoScreen: eGiftPage,
};

export const hasPageLink = (name: RouteName) => name in PAGES;

/** The short link of a route; undefined when it has none, is not fully known or the link service fails. */
export async function pageLink<Name extends RouteName>(
  name: Name,
  params: RouteParams[Name],
  shown: ShownRecords,
) {
  try {
    const page = PAGES[name]?.(params, shown);
    if (!page || page.path.includes('')) return undefined;
    return await generateDeeplink(page.description, page.fields, page.path.map(encodeSegment).join('/'));
  } catch {
    return undefined;
  }
}
