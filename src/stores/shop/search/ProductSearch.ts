import { catalogService } from '@/services/catalog';
import type { ProductListParams } from '@/types/filters';
import type { Product } from '@/types/product';
import { Pager } from '../../core/Pager';
import { byId } from '../../core/pagers';
import { request } from '../../core/request';
import { makeTopic } from '../../core/topic';

/** Two paged product searches: the list of all new arrivals, and the collection editor's. */
export class ProductSearch {
  readonly catalogPages = new Pager<Product, ProductListParams>({
    limit: 5,
    keyOf: byId,
    fetchPage: (query, page) => catalogService.getSearchCatalogList({ ...query, ...page }),
  });

  readonly editorPages = new Pager<Product, ProductListParams>({
    limit: 20,
    fetchPage: (query, { limit, skip }) => catalogService.getSearchProduct({ ...query, limit, skip }),
  });

  searchProductResultCount: number | null = null;
  isCounting = false;

  constructor() {
    makeTopic(this);
  }

  get getSearchCatalogListResponse() {
    return this.catalogPages.loadedItems;
  }

  get searchProductResult() {
    return this.editorPages.loadedItems;
  }

  get searchProductResultLoading() {
    return this.editorPages.loading || this.isCounting;
  }

  /** The first page; `catalogPages.loadMore` adds the others. */
  getSearchCatalogListData(query: ProductListParams) {
    return this.catalogPages.load(query);
  }

  /** The first page and the count; `editorPages.loadMore` adds the other pages. */
  async getSearchProductResult(query: ProductListParams) {
    this.searchProductResultCount = null;
    const [outcome] = await Promise.all([
      this.editorPages.load(query),
      request(this, { loading: 'isCounting', response: 'searchProductResultCount' }, () =>
        catalogService.getSearchProductCount(query),
      ),
    ]);
    return outcome;
  }
}
