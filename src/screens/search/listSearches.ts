import type { ShopStore } from '@/stores/shop/ShopStore';

interface ListSearch {
  /** The list's page has left its identity in the store. */
  run(shop: ShopStore): unknown;
  /** The others come in one answer, without a count. */
  isPaged?: boolean;
  /** Offers the nearest products when nothing is found. */
  suggests?: boolean;
}

const paged = (
  type: 'brand' | 'category',
  slugKey: string,
  slugOf: (shop: ShopStore) => string,
): ListSearch => ({
  isPaged: true,
  suggests: true,
  run(shop) {
    const search = slugOf(shop);
    const filter = { 'combinations.0.price': { $gt: 0 }, is_active_in_tavrine: true };
    void shop.localSearch.getLocalSearchResult(type, { search, limit: 16, skip: 0, filter });
    void shop.localSearch.getLocalSearchResultCount(type, { search, filter: { is_disable_in_apps: false } });
    void shop.localSearch.getLocalSearchSuggestionResult({ filter: { [slugKey]: search }, limit: 4 });
  },
});

const CAMPAIGN: ListSearch = {
  suggests: true,
  run: ({ localSearch, campaign }) =>
    localSearch.getLocalSearchResult('promotion', {
      search: campaign.campaignType ?? undefined,
      slug: campaign.campaignSlug ?? undefined,
    }),
};

/** By the route name of the list. */
export const LIST_SEARCHES: Partial<Record<string, ListSearch>> = {
  BrandsScreen: paged('brand', 'brand.slug', ({ brand }) => brand.brandDetailsData?.slug ?? ''),
  ShopCategoryScreen: paged('category', 'categories.slug', ({ category }) => category.shopCategorySlug),
  NewArrivalScreen: { run: ({ localSearch }) => localSearch.getLocalSearchResult('new-arrival') },
  BestSellerScreen: { run: ({ localSearch }) => localSearch.getLocalSearchResult('best-seller') },
  CampaignScreen: CAMPAIGN,
  CampaignPromotionScreen: CAMPAIGN,
};
