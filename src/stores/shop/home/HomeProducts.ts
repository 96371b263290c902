import { homepageService, type ProductSource } from '@/services/homepage';
import { Pager } from '@/stores/core/Pager';
import { request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure } from '@/types/api';
import type { CatalogSection } from '@/types/home';
import type { Product } from '@/types/product';

/** The endless list at the foot of the home: every product, or those of one category or brand. */
export class HomeProducts {
  readonly pager = new Pager<Product, ProductSource | 'all'>({
    limit: (source) => (source === 'all' ? 10 : 20),
    endsWithShortPage: true,
    fetchPage: (source, { skip }) =>
      source === 'all'
        ? homepageService.getHomePageAllProduct({ skip })
        : homepageService.getHomePageCatProduct({ ...source, skip }),
  });

  getHomePageAllProdCategoryLoading = false;
  getHomePageAllProdCategoryResponse: CatalogSection[] | null = null;
  getHomePageAllProdCategoryError: ApiFailure | null = null;

  constructor() {
    makeTopic(this);
  }

  getHomePageAllProductData() {
    return this.pager.load('all');
  }

  getHomePageCatProductData(source: ProductSource) {
    return this.pager.load(source);
  }

  getHomePageAllProdCategoryData() {
    return request(this, 'getHomePageAllProdCategory', homepageService.getHomePageAllProdCategory);
  }
}
