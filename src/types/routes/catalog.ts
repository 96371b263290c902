import type { BestSellerTabs } from '../bestSeller';
import type { Brand } from '../brand';
import type { Category } from '../category';

export type CategoryLevel = 'CAT_PARENT' | 'CAT_CHILD' | 'CAT_G_CHILD';

export interface ShopCategoryParams {
  /** The `_id` of the category to show. */
  ID: string;
  /** The tree to move in; when empty, the store's. */
  listCat?: Category[];
  type?: CategoryLevel | '';
  title?: string;
  slug?: string;
  /** What a link knows of the category. */
  category?: { _id: string; slug: string; children: Category[]; type?: string };
  /** Opened by the link resolver. */
  isFromScreenMapper?: boolean;
  isPromotion?: boolean;
  isNewArrival?: boolean;
}

export type CatalogRoutes = {
  /** The Review stack holds the review side's brand page under this name. */
  BrandsScreen: {
    /** From a link, `_id` may hold the slug. */
    brand: Partial<Brand>;
    /** On the review side, the brand's `my_kivo_sql_id`. */
    id?: number | string;
    title?: string;
    isNoTitle?: boolean;
    /** "home", "products" or "promo". */
    tab?: string;
  };
  /** `id` is the origin's `country_tag_id`. The Review stack holds the review side's page under this name. */
  BrandOriginScreen: { id: string; title?: string; brand?: Partial<Brand> };
  ShopCategoryScreen: ShopCategoryParams;
  ListProductScreen: { ID: string; title: string; isUseFilter?: boolean };
  NewArrivalScreen: { slug?: string } | undefined;
  BestSellerScreen: undefined;
  BestSellerProductMoreProduct: undefined;
  /** `key` is the category of the banner that led there. The page opens on all best sellers, whatever it says. */
  DefaultBestSellerScreen: { data?: BestSellerTabs[] | null; key?: string } | undefined;
  SeeAllProductScreen: {
    /** The section's title, which names it in the request. */
    title: string;
    slug: string;
    isPromotion?: boolean;
    /** The title of one product group of the section. */
    category?: string;
    tab_code?: string;
    is_child?: boolean;
  };
};
