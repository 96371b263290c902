import { catalogService } from '@/services/catalog';
import type { ApiFailure } from '@/types/api';
import type { Brand } from '@/types/brand';
import { groupFirstAlphabet } from '@/utils/alphabet';
import { brandOrigins } from '@/utils/brandIndex';
import { sorting } from '@/utils/lists';
import { request } from '../../core/request';
import { makeTopic } from '../../core/topic';

/** All of the shop's brands, by name and by origin. */
export class BrandList {
  getBrandCatalogLoading = false;
  getBrandCatalogResponse: Brand[] | null = null;
  getBrandCatalogError: ApiFailure | null = null;

  constructor() {
    makeTopic(this);
  }

  get getFilterBrandOriginListResponse() {
    return this.getBrandCatalogResponse && brandOrigins(this.getBrandCatalogResponse);
  }

  get getFilterBrandOriginListWithAlphabetResponse() {
    const origins = this.getFilterBrandOriginListResponse;
    return origins && sorting(groupFirstAlphabet(origins, 'country'), 'title');
  }

  getBrandCatalogData() {
    return request(this, 'getBrandCatalog', catalogService.getBrandCatalog, {
      select: (byLetter: Record<string, Brand[]>) => Object.values(byLetter).flat(),
    });
  }
}
