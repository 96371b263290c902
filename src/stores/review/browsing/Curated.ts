import { catalogService } from '@/services/catalog';
import { publicApiService } from '@/services/publicApi';
import { Pager } from '@/stores/core/Pager';
import { request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure, ListQuery } from '@/types/api';
import type { Brand } from '@/types/brand';
import type { Product } from '@/types/product';
import { brandOrigins, letterIndex } from '@/utils/brandIndex';

type CuratedQuery = Pick<ListQuery, 'filter' | 'sort'>;

/** The curated selection, and the brands and origins that its filter offers. */
export class Curated {
  readonly pager = new Pager<Product, CuratedQuery>({
    fetchPage: ({ filter, sort = '' }, { limit, skip }) =>
      publicApiService.getCuratedProduct({ filter, limit, skip, sort }),
    limit: 20,
  });

  getCuratedFilterLoading = false;
  getCuratedFilterBrandResponse: Brand[] | null = null;
  getCuratedFilterError: ApiFailure | null = null;

  constructor() {
    makeTopic(this);
  }

  get getCuratedProductResponse() {
    return this.pager.loadedItems;
  }

  /** One for each product, repeats included. */
  get getCuratedProductListBrandResponse() {
    return this.pager.items.flatMap(({ brand }): Brand[] =>
      brand ? [{ ...brand, _id: brand.id?.toString() }] : [],
    );
  }

  get getCuratedFilterBrandOriginResponse() {
    return this.getCuratedFilterBrandResponse && brandOrigins(this.getCuratedFilterBrandResponse);
  }

  get getCuratedFilterBrandOriginWithAlphabetResponse() {
    const origins = this.getCuratedFilterBrandOriginResponse;
    return origins && letterIndex(origins, 'country');
  }

  getCuratedProductData(query: CuratedQuery) {
    return this.pager.load(query);
  }

  getCuratedFilterBrand() {
    return request(
      this,
      {
        loading: 'getCuratedFilterLoading',
        response: 'getCuratedFilterBrandResponse',
        error: 'getCuratedFilterError',
      },
      catalogService.getBrandCatalog,
      { select: (byLetter: Record<string, Brand[]>) => Object.values(byLetter).flat() },
    );
  }
}
