import { catalogService } from '@/services/catalog';
import type { ApiFailure, ListQuery } from '@/types/api';
import type { Promotion, PromotionGroups } from '@/types/banner';
import type { FlashSale } from '@/types/flashSale';
import type { Product } from '@/types/product';
import type { LocalSearchAnswers, LocalSearchQuery } from '@/types/search';
import { isSegment } from '@/utils/address';
import { Pager } from '../../core/Pager';
import { request } from '../../core/request';
import { makeTopic } from '../../core/topic';
import type { Search } from './Search';

export type SearchedPage = Exclude<keyof LocalSearchAnswers, 'flashsale'>;

interface Asked {
  type: SearchedPage;
  keyword: string;
  /** Only a query with a `limit` is paged. */
  query: LocalSearchQuery;
}

type Answer = LocalSearchAnswers[SearchedPage] | null;

const sectionsOf = (answer: Answer) => (Array.isArray(answer) ? [] : (answer?.sections ?? []));

const productsOf = (answer: Answer) =>
  Array.isArray(answer) ? answer : sectionsOf(answer).flatMap(({ product }) => product ?? []);

/** The search inside one brand, category, campaign, promotions or flash-sale page. */
export class LocalSearch {
  readonly pages: Pager<Product, Asked, Answer> = new Pager({
    limit: ({ query }: Asked) => query.limit ?? Number.POSITIVE_INFINITY,
    async fetchPage({ type, keyword, query }, { skip }) {
      // Such a keyword cannot be sent, so trying again would not help.
      if (!isSegment(keyword)) return { status: 200, data: { data: [] } };
      return catalogService.getLocalSearchResult(type, keyword, query.limit ? { ...query, skip } : query);
    },
    count: ({ type, keyword, query: { search, limit } }) =>
      limit && isSegment(keyword)
        ? catalogService.getLocalSearchResultCount(type, keyword, {
            search,
            filter: { is_disable_in_apps: false },
          })
        : undefined,
    select: (answer: Answer) => ({ items: productsOf(answer) }),
    onPage: (answer) => this.suggestForCampaign(answer),
  });

  showLocalSearchSuggestion = false;
  loadingCampaignSuggestion = false;
  /** Shown when nothing is found. */
  localSearchSuggestionResult: Product[] | null = null;

  localSearchPromotionFeatured: Promotion[] | null = null;
  localSearchPromotionPartners: PromotionGroups | null = null;
  flashSaleSearchResult: FlashSale[] | null = null;
  flashSaleSearchError: ApiFailure | null = null;
  /** The keyword that was last searched in the flash sale. */
  flashSaleKeyword = '';
  searchingFeatured = false;
  searchingPartners = false;
  searchingFlashSale = false;

  constructor(private readonly search: Search) {
    makeTopic(this);
  }

  get localSearchResult() {
    return this.pages.loadedItems;
  }

  get localSearchResultCount() {
    return this.pages.total ?? 0;
  }

  /** Nothing is held yet of what is being searched. */
  get localSearchResultLoading() {
    return (
      this.pages.loading ||
      (this.searchingFeatured && !this.localSearchPromotionFeatured) ||
      (this.searchingPartners && !this.localSearchPromotionPartners) ||
      (this.searchingFlashSale && !this.flashSaleSearchResult)
    );
  }

  setShowLocalSearchSuggestions(show: boolean) {
    this.showLocalSearchSuggestion = show;
  }

  /** The first page and, of a paged list, the count. With `fetchMore`, the next page of the search that is held, even if the keyword was edited since. */
  getLocalSearchResult(
    type: SearchedPage,
    { fetchMore, ...query }: LocalSearchQuery & { fetchMore?: boolean } = {},
  ) {
    return fetchMore
      ? this.pages.loadMore()
      : this.pages.load({ type, keyword: this.search.searchKeyword, query });
  }

  /** Counts the held search again, as each first page does. */
  getLocalSearchResultCount() {
    return this.pages.recount();
  }

  getLocalSearchSuggestionResult(query: ListQuery) {
    return request(
      this,
      { response: 'localSearchSuggestionResult' },
      () => catalogService.getDefaultBestSellerProducts(query),
      { about: query },
    );
  }

  getCampaignSuggestionProducts(slug: string, title: string, kind: 'campaigns' | 'promotions' = 'campaigns') {
    const page = { skip: 0, limit: 4 };
    return request(
      this,
      { loading: 'loadingCampaignSuggestion', response: 'localSearchSuggestionResult' },
      () =>
        kind === 'promotions'
          ? catalogService.getProductPromotionCampaign({ slug, title, ...page })
          : catalogService.getCampaignProduct(slug, title, page),
    );
  }

  getPromotionLocalSearchResult(query: LocalSearchQuery, tab: 'featured' | 'partners' = 'featured') {
    const about = this.search.searchKeyword;
    const call = () => catalogService.getSearchPromotion(about, query);
    return tab === 'featured'
      ? request(this, { loading: 'searchingFeatured', response: 'localSearchPromotionFeatured' }, call, {
          about,
          select: (found) => (Array.isArray(found) ? found : []),
        })
      : request(this, { loading: 'searchingPartners', response: 'localSearchPromotionPartners' }, call, {
          about,
          select: (found) => (Array.isArray(found) ? {} : found),
        });
  }

  getFlashSaleSearchResult(query?: LocalSearchQuery) {
    const about = this.search.searchKeyword;
    this.flashSaleKeyword = about;
    return request(
      this,
      { loading: 'searchingFlashSale', response: 'flashSaleSearchResult', error: 'flashSaleSearchError' },
      () => catalogService.getLocalSearchResult('flashsale', about, query),
      { about },
    );
  }

  /** Only a campaign page of the first generation suggests products: those of its last product section. */
  private suggestForCampaign(answer: Answer) {
    if (this.pages.query?.type !== 'promotion') return;
    const { search, slug } = this.pages.query.query;
    const section = sectionsOf(answer)
      .filter(({ type }) => type === 'product')
      .at(-1);

    this.localSearchSuggestionResult = [];
    if (search === 'campaignv1' && slug && section && this.pages.items.length === 0) {
      void this.getCampaignSuggestionProducts(slug, section.title, 'promotions');
    }
  }
}
