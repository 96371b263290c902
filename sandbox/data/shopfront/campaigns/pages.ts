/*
 * Holds the campaign and promotion pages of each market, finds one by its key and works out which
 * products a section lists. The pages are kept in one state per market and read through its value
 * at each lookup. listedProducts gathers references from the section and leaves it to
 * productsNamedBy to turn them into products.
 */
import type { Campaign, CampaignSection } from '@/types/campaign';
import { found } from '../../../kit/answers';
import { state } from '../../../kit/state';
import type { Market } from '../../accounts';
import { productsNamedBy } from '../picks';
import { homePage } from './homePage';
import { landingPages } from './landingPages';
import { newArrivals } from './newArrivals';
import { promotionPages } from './promotionPages';

/**
 * state is given a function that builds the pages, not the finished pages, so building them is
 * left to it.
 */
const pagesOf = (market: Market) =>
  state(() => ({
    campaigns: [homePage(market), newArrivals(market), ...landingPages(market)],
    promotions: promotionPages(market),
  }));

const PAGES = { id: pagesOf('id'), vn: pagesOf('vn') };

export const findCampaign = (market: Market, key: string | undefined) =>
  found(
    PAGES[market].value.campaigns.find(({ slug }) => slug === key),
    'Campaign',
  );

/**
 * A promotion can be found by slug or by id, a campaign by slug only.
 */
export const findPromotion = (market: Market, key: string | undefined) =>
  found(
    PAGES[market].value.promotions.find(({ id, slug }) => slug === key || id === key),
    'Promotion',
  );

/**
 * Sections of the page come first, then those of its tabs. The defaults cover a campaign without
 * sections or tabs, and an undefined tab counts as empty.
 */
export const allSections = ({ sections = [], childs = {} }: Campaign) => [
  ...sections,
  ...Object.values(childs).flatMap((tab) => tab ?? []),
];

/** What a section lists: in one category, for one sliding banner, or as a whole. */
export function listedProducts(
  market: Market,
  section: CampaignSection,
  { category, index }: { category?: unknown; index?: number } = {},
) {
  // The defaults make absent lists empty, so the length check at the end works for them too.
  const { banner_type, banner = [], product = [], product_category = [] } = section;
  // The index matters only for sliding sections: with index 1, the banner at place 0 gives nothing
  // and the one at place 1 its products. Since ?? skips only null and undefined, an empty
  // product_detail still wins over products.
  const ofBanners = banner.flatMap(({ more_info }, place) => {
    if (banner_type === 'product-sliding' && index !== undefined && place !== index) return [];
    return more_info?.product_detail ?? more_info?.products ?? [];
  });
  // Without a category the products of all categories are joined. Otherwise the title has to match
  // exactly.
  const ofCategories = product_category.flatMap(({ title, products = [] }) =>
    !category || title === category ? products : [],
  );
  // Only the first non-empty source counts, and they are never merged: the section's own products,
  // then its categories, then its banners. If all are empty, productsNamedBy receives undefined.
  return productsNamedBy(
    market,
    [product, ofCategories, ofBanners].find((refs) => refs.length > 0),
  );
}
