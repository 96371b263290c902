import { catalogService } from '@/services/catalog';
import { publicApiService } from '@/services/publicApi';
import { request } from '@/stores/core/request';
import { makeTopic } from '@/stores/core/topic';
import type { ApiFailure } from '@/types/api';
import type { BeautyTagGroup } from '@/types/beauty';
import type { Brand } from '@/types/brand';
import type { Category } from '@/types/category';
import { brandOrigins } from '@/utils/brandIndex';

export interface CategoryParams {
  title?: string;
  /** The level, such as "CAT_PARENT". */
  type?: string;
  /** The category's `my_tavrine_sql_id`. */
  id?: string | number;
  /** The name of the root that its picker shows. */
  discoverType?: string;
}

/** The category tree, and the explored category with what its filter offers. */
export class Categories {
  getCatalogDataLoading = false;
  /** The root of all departments. */
  getCategoriesListResponse: Category | null = null;
  /** The root that a category page's picker shows. */
  getCategoriesListModalResponse: Category | null = null;
  getCatalogDataError: ApiFailure | null = null;

  paramsCategory: CategoryParams | null = null;
  getCategoriesLoading = false;
  /** A list of one. */
  getCategoriesDetailResponse: Category[] | null = null;
  getCategoriesError: ApiFailure | null = null;

  getFilterBrandListLoading = false;
  getFilterBrandListlResponse: Brand[] | null = null;

  getFeaturedBrandCategoryLoading = false;
  getFeaturedBrandCategoryResponse: Brand[] | null = null;
  getFeaturedBrandCategoryError: ApiFailure | null = null;

  getConcernTagsLoading = false;
  getConcernTagsResponse: BeautyTagGroup[] | null = null;

  constructor() {
    makeTopic(this);
  }

  /** Of the category's brands. */
  get filterBrandOrigins() {
    return this.getFilterBrandListlResponse && brandOrigins(this.getFilterBrandListlResponse);
  }

  setParamsCategory(params: CategoryParams | null) {
    this.paramsCategory = params;
  }

  getCatalogData(rootName?: string, depth?: number) {
    const response = rootName ? 'getCategoriesListModalResponse' : 'getCategoriesListResponse';
    return request(
      this,
      { key: response, loading: 'getCatalogDataLoading', response, error: 'getCatalogDataError' },
      () => catalogService.getListCataLog(rootName, depth),
      { about: rootName },
    );
  }

  /** The category goes by its `my_tavrine_sql_id`, its brands by its `my_kivo_sql_id`. */
  getCategoriesDetailData(id: string | number, mode: 'detailCategory' | 'filterBrandList') {
    if (mode === 'detailCategory') {
      return request(
        this,
        {
          loading: 'getCategoriesLoading',
          response: 'getCategoriesDetailResponse',
          error: 'getCategoriesError',
        },
        () => publicApiService.getCategories(id, mode),
        { about: id },
      );
    }
    return request(
      this,
      {
        loading: 'getFilterBrandListLoading',
        response: 'getFilterBrandListlResponse',
        error: 'getCategoriesError',
      },
      () => publicApiService.getCategories(id, mode),
      { about: id },
    );
  }

  getBrandFeaturedCategoryData(categoryId: string | number) {
    const call = () => publicApiService.getBrandFeaturedCategory(categoryId);
    return request(this, 'getFeaturedBrandCategory', call, { about: categoryId });
  }

  getConcernTagsData(groupCodes: string[]) {
    const call = () => publicApiService.getConcernTagsApi(groupCodes);
    return request(this, 'getConcernTags', call, { about: groupCodes });
  }
}
