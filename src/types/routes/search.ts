import type { ListQuery } from '../api';
import type { Category } from '../category';
import type { ProductListParams } from '../filters';

/** The list that a search stays inside, by its route name and its title. */
export interface LocalSearchParams {
  screenName: string;
  title?: string;
  keyword?: string;
}

export type SearchRoutes = {
  /** The route name and the title of the screen the search was opened from. */
  GlobalSearchScreen: { name?: string; title?: string } | undefined;
  /** `isfromLocalSeach`: a search inside one list lies underneath, so leaving keeps the keyword. */
  SearchResultScreen: { isfromLocalSeach?: boolean } | undefined;
  LocalSearchResultScreen: LocalSearchParams;
  FlashSaleSearchResult: LocalSearchParams | undefined;
  FilterScreen: {
    titleCategories?: string;
    categoryMain?: Category | '';
    /** The buttons are disabled while nothing is chosen. */
    isShowDisabled?: boolean;
    /** Applying also fetches the product count again. */
    isCheckCount?: boolean;
  };
  /** `filterValue` is the opener's own query, here and below: the screen replaces its `filter` in place. */
  /** A promotion page gives no `catID`: its products come from many categories. */
  ShopCategoryFilterScreen: { filterValue: ProductListParams; catID?: string; categoryMain: Category | '' };
  EGiftFilterScreen: { filterValue: ListQuery };
};
