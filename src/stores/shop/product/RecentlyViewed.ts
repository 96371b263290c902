import { catalogService } from '@/services/catalog';
import type { ApiFailure } from '@/types/api';
import type { Product } from '@/types/product';
import { request } from '../../core/request';
import { makeTopic } from '../../core/topic';
import { ALL_CHIP, getCategoryForAllProduct } from './categoryChips';

/** The products the user opened last: a long list for the home and a short one for the search page. */
export class RecentlyViewed {
  getRecentlyViewedProductLoading = false;
  getRecentlyViewedProductResponse: Product[] | null = null;
  getRecentlyViewedProductError: ApiFailure | null = null;
  categoryForAllProduct = [ALL_CHIP];

  isRecenylyViewedLoading = false;
  recentlyViewed: Product[] | null = null;

  constructor() {
    makeTopic(this);
  }

  getRecentlyViewedProductData(reset = false) {
    if (reset) this.getRecentlyViewedProductResponse = null;
    return request(this, 'getRecentlyViewedProduct', catalogService.getRecentlyViewedProduct, {
      onSuccess: (products) => {
        if (products?.length) this.categoryForAllProduct = getCategoryForAllProduct(products);
      },
    });
  }

  getRecentlyViewed() {
    return request(this, { loading: 'isRecenylyViewedLoading', response: 'recentlyViewed' }, () =>
      catalogService.getRecentlyViewed({ filter: { get_in_stock: true, noegift: true }, limit: 5, skip: 0 }),
    );
  }
}
