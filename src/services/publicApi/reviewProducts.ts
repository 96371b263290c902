import { API_PRODUCT_KIVO } from '@/config/endpoints';
import { read, readCount, readProducts } from '@/services/http/read';
import type { Filter, ListQuery } from '@/types/api';
import type { Product } from '@/types/product';
import { path } from '@/utils/address';

const CURATED = `${API_PRODUCT_KIVO}/featured/trending`;
const HAVE_YOU_TRIED = `${API_PRODUCT_KIVO}/featured/have-you-tried`;

/** The empty kind is the plain product list. */
type ProductListKind = 'curated' | 'trending' | 'love' | '';
type TitleKind = 'curatedTitle' | 'trendingTitle';

function getProduct(kind: TitleKind): ReturnType<typeof read<string>>;
function getProduct(
  kind: ProductListKind,
  tagNames?: string[] | null,
  isVietnam?: boolean,
  categoryId?: string,
): ReturnType<typeof readProducts>;
function getProduct(
  kind: ProductListKind | TitleKind,
  tagNames: string[] | null = null,
  isVietnam = false,
  categoryId?: string,
) {
  const ending = isVietnam ? '_vn' : '';
  const inCategory = categoryId ? { 'categories.id': categoryId } : {};

  switch (kind) {
    case 'curatedTitle':
      return read<string>(`${CURATED}/title`);
    case 'trendingTitle':
      return read<string>(`${HAVE_YOU_TRIED}/title`);
    case 'curated':
      return readProducts(CURATED, {
        filter: { is_reviewed: true, [`is_active_in_review${ending}`]: true },
        section: 'TrendingProducts',
      });
    case 'trending':
      return readProducts(HAVE_YOU_TRIED, {
        filter: { is_reviewed: true, ...inCategory },
        section: 'haveYouTriedProducts',
        fields:
          'active brand default_category discount_type id images la_ps_product_id_product max_price min_price ' +
          'name has_bookmarked price price_after_discount review_stats total_reviews parent_category is_reviewed',
      });
    case 'love':
      return readProducts(API_PRODUCT_KIVO, {
        filter: {
          is_in_stock: true,
          [`is_out_of_stock_tavrine${ending}`]: false,
          is_reviewed: true,
          [`is_active_in_review${ending}`]: true,
          [`is_active_in_tavrine${ending}`]: true,
          is_you_might_love: true,
          'tags.name': { $in: tagNames },
          ...inCategory,
        },
        sort: '-total_orders',
        skip: 0,
        limit: 10,
        ...(categoryId ? {} : { section: 'TrendingProducts' }),
      });
    default:
      return readProducts(API_PRODUCT_KIVO);
  }
}

const getDetailProductReview = (id: string | number, query?: ListQuery) =>
  read<Product>(path`${API_PRODUCT_KIVO}/${id}`, query);

/** The review side's catalog, which also holds products that the shop does not sell. */
export const reviewProducts = {
  getProduct,

  getDetailProductReview,

  getProductDetail: (id: string | number) => getDetailProductReview(id),

  getCuratedProduct: (query: ListQuery) => readProducts(CURATED, query),

  getRelatedProduct: (categoryId: string, productId: string) =>
    readProducts(API_PRODUCT_KIVO, {
      filter: {
        $or: [{ is_active_in_tavrine: true }, { is_active_in_review: true }],
        'categories.id': categoryId,
        _id: { $nin: [productId] },
        brand: { $ne: null },
      },
      fields:
        'id brand name review_stats combinations images default_category parent_category my_tavrine_sql_id ' +
        'slug default_combination',
    }),

  getProductBrand: ({ filter, sort, skip = 0 }: { filter?: Filter; sort?: string; skip?: number }) =>
    readProducts(API_PRODUCT_KIVO, {
      filter: { ...filter, is_deleted: false },
      fields:
        'id name brand images review_stats total_reviews default_category price parent_category is_wishlist',
      sort: sort || '-review_stats.total_reviews',
      limit: 12,
      skip,
    }),

  getProductBrandCount: (filter?: Filter) =>
    readCount(`${API_PRODUCT_KIVO}/count`, {
      filter: JSON.stringify({ ...filter, is_deleted: false }),
      section: 'getProductsTotal',
    }),
};
