import { withoutAbsent } from '../values';

const NO_CLICK = {
  suggested_product_click: false,
  suggested_brand_click: false,
  suggested_category_click: false,
  suggested_best_seller_click: false,
  suggested_new_arrival_click: false,
  suggested_most_trending_click: false,
  recently_search_click: false,
};

interface Search extends Partial<typeof NO_CLICK> {
  keyword: string;
  search_result?: boolean;
  total_search_result?: number;
}

export type AnalyticsSearchData = ReturnType<typeof PARSE_SEARCH>;

export const PARSE_SEARCH = ({ keyword, search_result = false, total_search_result, ...clicks }: Search) => ({
  keyword,
  search_result,
  ...(total_search_result !== undefined && { total_search_result }),
  ...NO_CLICK,
  ...withoutAbsent(clicks),
});
