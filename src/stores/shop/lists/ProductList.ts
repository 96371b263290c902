import { catalogService } from '@/services/catalog';
import type { ProductListParams } from '@/types/filters';
import type { Product } from '@/types/product';
import { Pager } from '../../core/Pager';
import { request } from '../../core/request';
import { makeTopic } from '../../core/topic';

/** The one product grid that brand, origin and category pages share; `pages.query` tells whose it is. */
export class ProductList {
  readonly pages = new Pager<Product, ProductListParams>({
    limit: 16,
    fetchPage: (query, page) => catalogService.getProducts({ ...query, ...page }),
  });

  getCountProductLoading = false;
  getCountProductResponse = 0;
  /** A product tab of the brand page is switching. */
  brandTabLoading = false;

  constructor() {
    makeTopic(this);
  }

  get getListProductResponse() {
    return this.pages.loadedItems;
  }

  get getListProductError() {
    return this.pages.error;
  }

  /** The first page; `pages.loadMore` adds the others. */
  async getListProduct(query: ProductListParams) {
    const outcome = await this.pages.load(query);
    if (!this.pages.loading) this.brandTabLoading = false;
    return outcome;
  }

  getCountProduct(query: ProductListParams) {
    this.getCountProductResponse = 0;
    return request(this, 'getCountProduct', () => catalogService.getProductsCount(query), {
      select: (count) => count ?? 0,
    });
  }

  triggerBrandTabLoading(loading = true) {
    this.brandTabLoading = loading;
  }
}
