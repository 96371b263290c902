import { publicApiService } from '@/services/publicApi';
import { request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure } from '@/types/api';
import type { Brand } from '@/types/brand';
import type { Category } from '@/types/category';
import { brandOrigins, letterIndex } from '@/utils/brandIndex';

/** What the review filter of the profile pages offers. */
export class ReviewFilterOptions {
  getBrandLetterLoading = false;
  getBrandLetterResponse: Brand[] | null = null;
  getBrandLetterError: ApiFailure | null = null;
  getCategoriesChildLoading = false;
  /** The root of the departments; its `children` are offered. */
  getCategoriesChildResponse: Category | null = null;
  getCategoriesChildError: ApiFailure | null = null;

  constructor() {
    makeTopic(this);
  }

  get getBrandLetterWithAlphabetResponse() {
    return this.getBrandLetterResponse && letterIndex(this.getBrandLetterResponse, 'name');
  }

  get getBrandOriginListResponse() {
    return this.getBrandLetterResponse && brandOrigins(this.getBrandLetterResponse);
  }

  get getBrandOriginListWithAlphabetResponse() {
    return this.getBrandOriginListResponse && letterIndex(this.getBrandOriginListResponse, 'country');
  }

  getBrandLetterData() {
    return request(this, 'getBrandLetter', publicApiService.getBrandLetter, {
      select: (byLetter: Record<string, Brand[]>) => Object.values(byLetter).flat(),
    });
  }

  getCategoriesChildData() {
    return request(this, 'getCategoriesChild', publicApiService.getCategoriesChild);
  }
}
