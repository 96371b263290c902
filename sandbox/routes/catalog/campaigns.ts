/*
 * Serves campaign and promotion pages, the products and posts of their sections, and keyword
 * searches inside them. A route finds its page by slug, then either narrows it to one section with
 * `sectionProducts` or filters its products by keyword. The `search` query chooses between the
 * kinds of search through `SEARCHES`.
 */
import type { Campaign } from '@/types/campaign';
import { exactMatches, named } from '../../data/catalog/keywords';
import { presentProducts } from '../../data/catalog/presentation';
import { productPage } from '../../data/catalog/search';
import {
  allSections,
  findCampaign,
  findPromotion,
  listedProducts,
} from '../../data/shopfront/campaigns/pages';
import { campaignPosts } from '../../data/shopfront/campaigns/posts';
import { promotionBanners } from '../../data/shopfront/promotions';
import { found } from '../../kit/answers';
import type { Call, Routes } from '../../kit/call';
import { paged } from '../../kit/list';

function sectionProducts(page: Campaign, call: Call) {
  const { category, tab_code } = call.filter;
  // With a `tab_code` only that tab's sections are looked at. An unknown tab leaves `sections`
  // undefined, which ends in the same refusal as an unknown title.
  const sections = typeof tab_code === 'string' ? page.childs?.[tab_code] : page.sections;
  const section = found(
    sections?.find(({ title }) => title === call.param('section')),
    'Section',
  );
  // An absent index must stay undefined, as `Number(undefined)` would give NaN. The text '0'
  // becomes 0 and stays distinct from no index.
  const index = call.query.index === undefined ? undefined : Number(call.query.index);
  return productPage(listedProducts(call.market, section, { category, index }), call);
}

/**
 * Title and description are joined, so the keyword may match in either.
 */
function bannersNamed(call: Call, location: string) {
  const banners = promotionBanners(call.market).filter((banner) => banner.location === location);
  return named(banners, call.param('keyword'), ({ title, description }) => `${title} ${description}`);
}

function matchesInCampaign(call: Call, page: Campaign) {
  // A product can stand in several sections. The set below keeps its first place and drops
  // repeats, comparing by object identity, so it relies on `listedProducts` handing out the same
  // object for the same product.
  const products = allSections(page).flatMap((section) => listedProducts(call.market, section));
  return exactMatches([...new Set(products)], call.param('keyword'));
}

/**
 * Keeps the page's grouping, unlike `matchesInCampaign`. Sections of another type are left out,
 * but a product section without a match is not.
 */
function matchesBySection(call: Call, { sections = [] }: Campaign) {
  return sections
    .filter(({ type }) => type === 'product')
    .map((section) => ({
      ...section,
      product: presentProducts(
        exactMatches(listedProducts(call.market, section), call.param('keyword')),
        call,
      ),
    }));
}

// By `search`: a tab of the promotions page, or the generation of a landing page.
const SEARCHES: Partial<Record<string, (call: Call) => unknown>> = {
  // The two banner searches differ in shape as well as location: this one answers a bare list, the
  // next wraps its list in an object.
  featured: (call) => bannersNamed(call, 'partner_bank_promotion'),
  partners: (call) => ({ payment_promo_page: bannersNamed(call, 'payment_promo_page') }),
  // The first generation reads a promotion and answers by section; the second reads a campaign and
  // answers one merged page of products.
  campaignv1: (call) => ({ sections: matchesBySection(call, findPromotion(call.market, call.query.slug)) }),
  campaignv2: (call) =>
    productPage(matchesInCampaign(call, findCampaign(call.market, call.query.slug)), call),
};

export const routes: Routes = {
  'GET /v3/campaigns/:slug': (call) => findCampaign(call.market, call.param('slug')),

  'GET /v3/campaigns/:slug/sections/:section/products': (call) =>
    sectionProducts(findCampaign(call.market, call.param('slug')), call),

  'GET /v3/campaigns/New/sections/:section/products': (call) =>
    sectionProducts(findCampaign(call.market, 'new-arrival'), call),

  'GET /v3/campaigns/:slug/sections/:section/posts/:kind': (call) =>
    paged(campaignPosts(call.market, call.param('kind')), call),

  'GET /v3/promotions/:slug': (call) => findPromotion(call.market, call.param('slug')),

  'GET /v3/promotions/:slug/section/:section/products': (call) =>
    sectionProducts(findPromotion(call.market, call.param('slug')), call),

  'GET /v3/search-entity/promotion/keyword/{:keyword}': (call) =>
    found(SEARCHES[call.query.search ?? ''], 'Page')(call),

  'GET /v3/count-entity/promotion/keyword/{:keyword}': (call) => {
    // This choice has to agree with `SEARCHES`: `campaignv1` reads a promotion, and any other
    // value falls to a campaign. The count is taken from the merged list, so a product held by two
    // sections counts once.
    const find = call.query.search === 'campaignv1' ? findPromotion : findCampaign;
    return matchesInCampaign(call, find(call.market, call.query.slug)).length;
  },
};
