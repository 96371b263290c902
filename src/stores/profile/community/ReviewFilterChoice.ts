import { makeTopic } from '@/stores/core/topic';

/** What the review filter of the profile pages has chosen; an empty list filters nothing. */
export class ReviewFilterChoice {
  filterProfileBrandParamData: string[] = [];
  filterProfileBrandOriginParamData: string[] = [];
  filterProfileBrandCategoriesParamData: string[] = [];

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
}
