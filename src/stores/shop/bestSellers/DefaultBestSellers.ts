import { catalogService } from '@/services/catalog';
import type { ApiFailure } from '@/types/api';
import type { BestSellerTab, DefaultBestSeller } from '@/types/bestSeller';
import type { Product } from '@/types/product';
import { isVietnam } from '@/utils/session';
import { request } from '../../core/request';
import { makeTopic } from '../../core/topic';

const ALL_TAB: BestSellerTab = { _id: 1, name: 'All' };

function withTabs(record: DefaultBestSeller | undefined) {
  const active = record?.id_categories?.filter(({ is_active }) => is_active);
  return record && active?.length ? [{ ...record, categories: [ALL_TAB, ...active] }] : null;
}

/** The best sellers by category, shown while there is no best-seller campaign. */
export class DefaultBestSellers {
  getDefaultBestSellerLoading = false;
  getDefaultBestSellerResponse: ReturnType<typeof withTabs> = null;
  getDefaultBestSellerError: ApiFailure | null = null;

  getBestSellerProductsLoading = false;
  getBestSellerProductsResponse: Product[] | null = null;
  getBestSellerProductsError: ApiFailure | null = null;

  constructor() {
    makeTopic(this);
  }

  getDefaultBestSellerData() {
    this.getDefaultBestSellerResponse = null;
    return request(
      this,
      'getDefaultBestSeller',
      () => catalogService.getDefaultBestSeller({ skip: 0, limit: 1, sort: '-created_at' }),
      {
        select: (records) => withTabs(records?.[0]),
      },
    );
  }

  getBestSellerProductsData(category: BestSellerTab['_id']) {
    const storefront = isVietnam() ? 'is_active_in_tavrine_vn' : 'is_active_in_tavrine';
    const condition =
      category === ALL_TAB._id
        ? { 'review_stats.total_reviews': { $gte: 10 }, is_product_testing: false }
        : { 'categories.id': category };
    return request(this, 'getBestSellerProducts', () =>
      catalogService.getDefaultBestSellerProducts({
        skip: 0,
        limit: 50,
        sort: 'six_months_total_orders',
        filter: { ...condition, [storefront]: true },
      }),
    );
  }
}
