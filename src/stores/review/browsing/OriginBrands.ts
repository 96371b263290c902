import { catalogService } from '@/services/catalog';
import { request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure } from '@/types/api';
import type { Brand } from '@/types/brand';
import { letterIndex } from '@/utils/brandIndex';
import type { BrandIndex } from './BrandIndex';

/** The brands of one origin. */
export class OriginBrands {
  getFeaturedBrandsOriginLoading = false;
  /** The first ten. */
  getFeaturedBrandsOriginResponse: Brand[] | null = null;
  getFeaturedBrandsOriginError: ApiFailure | null = null;

  constructor(
    private readonly index: BrandIndex,
    private readonly countryTagId: string,
  ) {
    makeTopic(this);
  }

  /** All of them, once the index is there. */
  get getFilteredBrandOriginResponse() {
    const { getFeaturedBrandsListResponse: brands } = this.index;
    return brands?.filter(({ country_tag_id }) => country_tag_id === this.countryTagId) ?? null;
  }

  get getFilteredBrandOriginWithAlphabetResponse() {
    return this.getFilteredBrandOriginResponse && letterIndex(this.getFilteredBrandOriginResponse, 'name');
  }

  getFilteredBrandOriginData() {
    return this.index.getBrandsData();
  }

  getBrandOriginData() {
    return request(this, 'getFeaturedBrandsOrigin', () => catalogService.getBrandOrigin(this.countryTagId), {
      select: (brands: Brand[] | null) => brands ?? [],
    });
  }
}
