import { catalogService } from '@/services/catalog';
import { publicApiService } from '@/services/publicApi';
import { request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure } from '@/types/api';
import type { Brand, BrandOrigin } from '@/types/brand';
import { getAlphabetNotNull } from '@/utils/alphabet';
import { brandOrigins, letterIndex } from '@/utils/brandIndex';

const INDEX = { loading: 'getBrandsLoading', error: 'getBrandsError' } as const;

/** Brands by name and by origin. */
export class BrandIndex {
  getBrandsLoading = false;
  getBrandsError: ApiFailure | null = null;
  getFeaturedBrandsResponse: Brand[] | null = null;
  /** Every brand, letter by letter. */
  getFeaturedBrandsListResponse: Brand[] | null = null;
  getBrandsResponseNotNullAlphabet: ReturnType<typeof getAlphabetNotNull> | null = null;
  getFilterBrandOriginListResponse: BrandOrigin[] | null = null;

  /** The brands of the index that are of one origin. */
  getFilteredBrandOriginResponse: Brand[] | null = null;
  getFeaturedBrandsOriginLoading = false;
  getFeaturedBrandsOriginResponse: Brand[] | null = null;
  getFeaturedBrandsOriginError: ApiFailure | null = null;

  constructor() {
    makeTopic(this);
  }

  get getFilterBrandOriginListWithAlphabetResponse() {
    return (
      this.getFilterBrandOriginListResponse && letterIndex(this.getFilterBrandOriginListResponse, 'country')
    );
  }

  get getFilteredBrandOriginWithAlphabetResponse() {
    return this.getFilteredBrandOriginResponse && letterIndex(this.getFilteredBrandOriginResponse, 'name');
  }

  async getBrandsData() {
    const featured = await request(this, { ...INDEX, response: 'getFeaturedBrandsResponse' }, () =>
      publicApiService.getBrands('featured'),
    );
    if (featured.status !== 'fulfilled') return featured;

    return request(
      this,
      { ...INDEX, response: 'getFeaturedBrandsListResponse' },
      () => publicApiService.getBrands('list'),
      {
        select: (byLetter: Record<string, Brand[]>) => Object.values(byLetter).flat(),
        onSuccess: (brands) => {
          this.getBrandsResponseNotNullAlphabet = getAlphabetNotNull(brands, true);
          this.getFilterBrandOrigin(brands);
        },
      },
    );
  }

  getFilterBrandOrigin(brands: Brand[]) {
    this.getFilterBrandOriginListResponse = brandOrigins(brands);
  }

  getFilteredBrandOriginData(countryTagId: string) {
    const ofOrigin = this.getFeaturedBrandsListResponse?.filter(
      (brand) => brand.country_tag_id === countryTagId,
    );
    if (ofOrigin) this.getFilteredBrandOriginResponse = ofOrigin;
  }

  getBrandOriginData(countryTagId: string) {
    return request(this, 'getFeaturedBrandsOrigin', () => catalogService.getBrandOrigin(countryTagId), {
      about: countryTagId,
    });
  }
}
