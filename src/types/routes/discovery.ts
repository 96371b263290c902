import type { Category } from '../category';

type Home = 'ShopScreen' | 'ReviewScreen';

/** `source` says whether the shop's or the review side's catalog is explored. */
type ExploreParams = { source: Home; screen?: Home };

export type DiscoveryRoutes = {
  ReviewScreen: undefined;
  CuratedSelectionScreen: { title: string };
  ExpByCategoriesScreen: ExploreParams;
  ExpByBrandsScreen: ExploreParams;
  CategoriesScreen: { title?: string; categoryMain?: Category | ''; slug?: string; isNoTitle?: boolean };
  /** `ID` is the origin's `country_tag_id`. */
  BrandBasedOriginListScreen: { ID: string; title: string; isShowSearchBar?: boolean };
  NonCommerceSearchScreen: { searchValue?: string | null; activeTab?: number } | undefined;
  SearchReviewResult: {
    searchValue: string;
    /** 1 products, 2 contents, 3 users. */
    activeTab?: number;
    isSkinConcern?: boolean;
    tracker?: 'suggested_most_trending_click' | 'recently_search_click';
  };
  ShowAllContent: { type: 'article' | 'video'; searchValue: string };
  SeeAllVideos: undefined;
  SeeAllArticles: undefined;
  ExpertScreen: undefined;
  MeetOurExpertScreen: undefined;
  UserProfileScreen: { userName?: string; userID?: string; title?: string };
};
