import { catalogService } from '@/services/catalog';
import { publicApiService } from '@/services/publicApi';
import { type Outcome, request } from '@/stores/core/request';
import { revokeTickets } from '@/stores/core/tickets';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure } from '@/types/api';
import type { Product } from '@/types/product';
import type { Rails } from '../browsing/Rails';
import type { RecentlyBought } from './RecentlyBought';

export const LIST_TYPE = {
  RECENT: 'recently-bought',
  TRENDING: 'trending',
  DEFAULT: 'default',
  SEARCH: 'search',
} as const;

export type ListType = (typeof LIST_TYPE)[keyof typeof LIST_TYPE];

/** The products offered for a review, and the search among all others. */
export class ProductChoice {
  getProductToReviewLoading = false;
  getProductToReviewResponse: Product[] | null = null;
  getProductToReviewType: ListType | '' = '';
  getProductToReviewError: ApiFailure | null = null;

  getSearchProductLoading = false;
  getSearchProductResponse: Product[] | null = null;
  getSearchProductError: ApiFailure | null = null;

  constructor(
    private readonly bought: RecentlyBought,
    private readonly rails: Rails,
  ) {
    makeTopic(this);
  }

  /** What was bought lately, else the curated rail; only when neither is held is a plain list fetched. */
  async getProductToReviewData(): Promise<Outcome<Product[]>> {
    const bought = this.bought.getUsersRecentBoughtResponse;
    const curated = this.rails.getProductCuratedResponse;
    if (bought?.length) return this.offer(bought, LIST_TYPE.RECENT);
    if (curated?.length) return this.offer(curated, LIST_TYPE.TRENDING);

    return request(this, 'getProductToReview', () => publicApiService.getProduct(''), {
      onSuccess: () => {
        this.getProductToReviewType = LIST_TYPE.DEFAULT;
      },
    });
  }

  getSearchReviewData(keyword: string) {
    return request(this, 'getSearchProduct', () => catalogService.searchProduct(keyword), {
      about: keyword,
      keepWhileLoading: true,
    });
  }

  private offer(products: Product[], type: ListType): Outcome<Product[]> {
    revokeTickets(this, 'getProductToReviewLoading');
    this.getProductToReviewLoading = false;
    this.getProductToReviewError = null;
    this.getProductToReviewResponse = products;
    this.getProductToReviewType = type;
    return { status: 'fulfilled', data: products };
  }
}
