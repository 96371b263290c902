import { makeTopic } from '@/stores/core/topic';

/** What the review filter of the profile pages has chosen; an empty list filters nothing. */
export class ReviewFilterChoice {
  filterProfileBrandParamData: string[] = [];
  filterProfileBrandOriginParamData: string[] = [];
  filterProfileBrandCategoriesParamData: string[] = [];
  /** The own reviews must be fetched again once the filters are empty. */
  shouldRefetchReviews = false;

  constructor() {
    makeTopic(this);
  }

  setFilterProfileBrandParamData(brandIds: string[]) {
    this.filterProfileBrandParamData = brandIds;
  }

  setFilterProfileBrandOriginParamData(countryTagIds: string[]) {
    this.filterProfileBrandOriginParamData = countryTagIds;
  }

  setFilterProfileBrandCategoriesParamData(categoryIds: string[]) {
    this.filterProfileBrandCategoriesParamData = categoryIds;
  }

  setShouldRefetchReviews(should: boolean) {
    this.shouldRefetchReviews = should;
  }
}
