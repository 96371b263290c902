import { catalogService } from '@/services/catalog';
import type { ProductListParams } from '@/types/filters';
import type { Product } from '@/types/product';
import { Pager } from '../../core/Pager';
import { makeTopic } from '../../core/topic';

/** The product grid of a brand, origin or category page. */
export class ProductList {
  readonly pages = new Pager<Product, ProductListParams>({
    limit: 16,
    fetchPage: (query, page) => catalogService.getProducts({ ...query, ...page }),
    count: (query) => catalogService.getProductsCount(query),
  });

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

  get getCountProductLoading() {
    return this.pages.counting;
  }

  get getCountProductResponse() {
    return this.pages.total ?? 0;
  }

  /** The first page and the count; `pages.loadMore` adds the other pages. */
  async getListProduct(query: ProductListParams) {
    const outcome = await this.pages.load(query);
    if (!this.pages.loading) this.brandTabLoading = false;
    return outcome;
  }

  /** Counts the list's products again, as each first page does. */
  getCountProduct() {
    return this.pages.recount();
  }

  triggerBrandTabLoading(loading = true) {
    this.brandTabLoading = loading;
  }
}
