import { API_KIVO_PUBLIC, API_REVIEW_KIVO, API_REVIEW_KIVO_SEC } from '@/config/endpoints';
import { client } from '@/services/http/client';
import { make, repeatablePost } from '@/services/http/make';
import { read, readCount } from '@/services/http/read';
import type { ApiResponse, Filter, ListQuery } from '@/types/api';
import type { ProductReview, ReviewListType, ReviewSubmission } from '@/types/review';
import type { ScanFeedback } from '@/types/scan';
import { path } from '@/utils/address';

type ProductId = string | number;

/** The filter that every list and count of one product's reviews starts from. */
export const publishedReviewsOf = (product_id: ProductId | undefined) => ({
  is_published: true,
  elastic_search: true,
  product_id,
});

function reviewQuery(kind: ReviewListType, productId?: ProductId, query?: ListQuery): ListQuery | undefined {
  switch (kind) {
    case 'expert':
      return { filter: { 'user.is_expert_reviewer': true } };
    case 'most_relevant':
      return {
        filter: JSON.stringify({ ...publishedReviewsOf(productId), is_highlight: true }),
        limit: 5,
        sort: 'most_relevant',
      };
    case 'user_reviews':
      return {
        filter: JSON.stringify(query?.filter),
        sort: query?.sort,
        limit: query?.limit,
        skip: query?.skip,
      };
    default:
      return query;
  }
}

export const reviews = {
  getReview: (kind: ReviewListType, productId?: ProductId, query?: ListQuery) =>
    read<ProductReview[]>(API_REVIEW_KIVO, reviewQuery(kind, productId, query)),

  getTotalReviewCount: (productId: ProductId, filter?: Filter) =>
    readCount(`${API_REVIEW_KIVO}/count`, {
      filter: filter ? JSON.stringify(filter) : publishedReviewsOf(productId),
    }),

  getProductExpertReviewCount: (filter: Filter | string) =>
    readCount(`${API_REVIEW_KIVO_SEC}/count`, { filter }),

  popularReview: (brandId: string) =>
    read<ProductReview[]>(path`${API_REVIEW_KIVO_SEC}/brands/${brandId}/popular/`),

  getMostReviewProductsbyCategory: (categoryId: string) =>
    read<ProductReview[]>(path`${API_REVIEW_KIVO_SEC}/category/${categoryId}/popular`),

  submitReviewProduct: (review: ReviewSubmission) => make<ProductReview>(API_REVIEW_KIVO, review),

  editProductReview: (review: ReviewSubmission, reviewId: string) =>
    client.put<ApiResponse<ProductReview>>(path`${API_REVIEW_KIVO}/${reviewId}`, review),

  submitScanFeedback: (feedback: ScanFeedback) =>
    repeatablePost(`${API_KIVO_PUBLIC}/user-feedback/scan-product-barcode`, feedback),
};
