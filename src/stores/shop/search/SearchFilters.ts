import { catalogService } from '@/services/catalog';
import type { ListQuery } from '@/types/api';
import type { Brand } from '@/types/brand';
import type { Category } from '@/types/category';
import type { BrandChoice } from '@/types/filters';
import { getAlphabetNotNull } from '@/utils/alphabet';
import { brandOrigins } from '@/utils/brandIndex';
import { sorting } from '@/utils/lists';
import { request } from '../../core/request';
import { makeTopic } from '../../core/topic';

const NO_BRANDS: BrandChoice = { brandId: null, countryId: null };

/** What the filter sheet offers for a search result, and what is chosen in it. */
export class SearchFilters {
  searchResultFilterResponse: Brand[] | null = null;

  searchResultCategoryLoading = false;
  searchResultCategory: Category[] | null = null;

  globalSearchResultFilter = NO_BRANDS;
  /** Category ids. */
  selectedCategory: string[] = [];

  constructor() {
    makeTopic(this);
  }

  get filteredBrandOrigin() {
    return this.searchResultFilterResponse && brandOrigins(this.searchResultFilterResponse);
  }

  get brandOriginAlphabetResponseList() {
    return this.searchResultFilterResponse && getAlphabetNotNull(this.searchResultFilterResponse);
  }

  getSearchResultBrandAndCountry(query: ListQuery) {
    return request(
      this,
      { response: 'searchResultFilterResponse' },
      () => catalogService.getSearchResultBrandAndCountry(query),
      { about: query, select: (brands) => sorting([...(brands ?? [])], 'name') },
    );
  }

  getSearchResultCategory(query: ListQuery) {
    return request(
      this,
      { loading: 'searchResultCategoryLoading', response: 'searchResultCategory' },
      () => catalogService.getSearchResultCategory(query),
      { about: query },
    );
  }

  handldeGlobalSearchFilter({ brandId, countryId }: BrandChoice) {
    this.globalSearchResultFilter = { brandId, countryId };
  }

  setSelectedCategory(ids: string[]) {
    this.selectedCategory = ids;
  }

  resetFilter() {
    this.globalSearchResultFilter = NO_BRANDS;
    this.selectedCategory = [];
  }
}
