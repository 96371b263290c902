import { publicApiService } from '@/services/publicApi';
import type { ApiFailure, Filter } from '@/types/api';
import type { Category } from '@/types/category';
import { request } from '../../core/request';
import { makeTopic } from '../../core/topic';

/** The categories among the products of a brand or an origin. */
export class BrandCategories {
  getBrandCategoryLoading = false;
  getBrandCategoryResponse: Category[] | null = null;
  getBrandCategoryError: ApiFailure | null = null;

  constructor() {
    makeTopic(this);
  }

  getBrandCategoryData(filter: Filter) {
    return request(this, 'getBrandCategory', () => publicApiService.getBrandCategory(filter), {
      about: filter,
    });
  }
}
