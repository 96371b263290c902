import { catalogService } from '@/services/catalog';
import type { ApiFailure, ListQuery } from '@/types/api';
import type { Product, StockAlert } from '@/types/product';
import { showErrorToast } from '@/utils/toast';
import { request, submit } from '../../core/request';
import { revokeTickets } from '../../core/tickets';
import { makeTopic } from '../../core/topic';
import type { RootStore } from '../../RootStore';
import { splitAttributesCombination } from './variantChoices';

/** The product of one page, and what its pack holds. */
export class ProductDetail {
  getDetailProductsV3Loading = false;
  getDetailProductsV3Response: Product | null = null;
  getDetailProductsV3Error: ApiFailure | null = null;

  getProductPackListLoading = false;
  getProductPackListResponse: Product[] | null = null;
  getProductPackListError: ApiFailure | null = null;

  notifyEmptyStockLoading = false;
  notifyEmptyStockError: ApiFailure | null = null;

  loadingProductDetails = false;

  constructor(private readonly root: RootStore) {
    makeTopic(this);
  }

  get getCombinationData() {
    const combinations = this.getDetailProductsV3Response?.combinations;
    return combinations?.length ? splitAttributesCombination(combinations) : null;
  }

  async getDetailProductsV3Data({ slug }: { slug: string }) {
    const outcome = await request(
      this,
      'getDetailProductsV3',
      () => catalogService.getDetailProductsV3({ slug }),
      {
        about: slug,
        onSuccess: (product) => {
          const members = product?.pack_detail?.map(({ id }) => id);
          if (members?.length) void this.getProductPackListData(members);
        },
      },
    );

    const { authStore, shopStore } = this.root;
    const { viewed } = shopStore;
    if (outcome.status !== 'ignored' && authStore.authenticated) {
      void viewed.getRecentlyViewedProductData();
      // A search behind this page would otherwise make room for the first one under the user's finger.
      if (viewed.recentlyViewed?.length === 0) void viewed.getRecentlyViewed();
    }
    return outcome;
  }

  getProductPackListData(ids: number[]) {
    this.getProductPackListResponse = null;
    return request(this, 'getProductPackList', () =>
      catalogService.getProductsV3({ limit: 10, filter: { id: { $in: ids } } }),
    );
  }

  notifyProductStockData(alert: StockAlert) {
    return submit(this, 'notifyEmptyStock', () => catalogService.notifyProductStock(alert));
  }

  /** Looks a product up without touching the open one. */
  getProductDetails(query: ListQuery, onResult?: (product: Product | null) => void) {
    return request(
      this,
      { loading: 'loadingProductDetails' },
      () => catalogService.getProductDetails(query),
      {
        select: (products) => products?.[0] ?? null,
        onSuccess: onResult,
        onFailure: ({ message }) => message && showErrorToast(message),
      },
    );
  }

  resetProductV3Data() {
    revokeTickets(this, 'getDetailProductsV3Loading');
    this.getDetailProductsV3Response = null;
  }

  resetErrorPdp() {
    this.getDetailProductsV3Error = null;
  }
}
