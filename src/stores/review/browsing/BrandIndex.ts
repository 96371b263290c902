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

  constructor() {
    makeTopic(this);
  }

  get getFilterBrandOriginListWithAlphabetResponse() {
    return (
      this.getFilterBrandOriginListResponse && letterIndex(this.getFilterBrandOriginListResponse, 'country')
    );
  }

  /** The list does not wait for the logos, which are only a row above it. */
  getBrandsData() {
    void request(
      this,
      { response: 'getFeaturedBrandsResponse' },
      () => publicApiService.getBrands('featured'),
      {
        onFailure: () => {
          this.getFeaturedBrandsResponse ??= [];
        },
      },
    );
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
}
