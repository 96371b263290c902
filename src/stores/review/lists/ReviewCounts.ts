import { publicApiService } from '@/services/publicApi';
import { publishedReviewsOf } from '@/services/publicApi/reviews';
import { inTurn } from '@/stores/core/inTurn';
import { request } from '@/stores/core/request';
import { revokeTickets } from '@/stores/core/tickets';
import { makeTopic } from '@/stores/core/topic';
import type { Filter } from '@/types/api';

type ProductId = string | number;

/** How many reviews a product has. A tab's count that fails keeps its last value. */
export class ReviewCounts {
  getTotalReviewCountLoading = false;
  getTotalReviewCountResponse = 0;
  getTotalReviewCountImageResponse = 0;
  getTotalReviewCountExpertResponse = 0;
  getTotalReviewCountVerifiedResponse = 0;
  /** From the review back end, like the one below. */
  getProductShopperReviewCountResponse = 0;
  getProductExpertReviewCountResponse = 0;

  constructor() {
    makeTopic(this);
  }

  getTotalReviewCount(productId: ProductId, filter?: Filter) {
    return request(this, 'getTotalReviewCount', () =>
      publicApiService.getTotalReviewCount(productId, filter),
    );
  }

  /** The counts of the list's tabs under `filter`; `skipAll` leaves out that of the first tab. */
  async getAllTypeReviewCount(productId: ProductId, filter: Filter, skipAll = false) {
    revokeTickets(this, 'tabs');
    if (!skipAll) {
      const total = await this.getTotalReviewCount(productId, filter);
      if (total.status !== 'fulfilled') return total;
    }

    const count = (flag: string) => () =>
      publicApiService.getTotalReviewCount(productId, { ...filter, [flag]: true });
    const call = inTurn(count('images'), inTurn(count('is_expert_reviewer'), count('is_verified_purchase')));
    return request(this, { key: 'tabs' }, call, {
      onSuccess: ([withImages, [byExperts, verified]]) => {
        this.getTotalReviewCountImageResponse = withImages;
        this.getTotalReviewCountExpertResponse = byExperts;
        this.getTotalReviewCountVerifiedResponse = verified;
      },
    });
  }

  getProductExpertReviewCount(productId: ProductId) {
    // The last product's experts must not vouch for this one.
    this.getProductExpertReviewCountResponse = 0;
    const count = (flag: string) => () =>
      publicApiService.getProductExpertReviewCount({ ...publishedReviewsOf(productId), [flag]: true });
    return request(
      this,
      { key: 'authors' },
      inTurn(count('is_verified_purchase'), count('is_expert_reviewer')),
      {
        onSuccess: ([byShoppers, byExperts]) => {
          this.getProductShopperReviewCountResponse = byShoppers;
          this.getProductExpertReviewCountResponse = byExperts;
        },
      },
    );
  }
}
