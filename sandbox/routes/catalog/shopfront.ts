/*
 * Serves the shop's display content: banners, menus, value packs, e-gift templates and catalogue
 * rules with their products. Most of the data is chosen by market and then filtered, sorted or
 * paged by the call. Both banner routes start from `bannersOf`, so they show the same set.
 */
import { presentProducts } from '../../data/catalog/presentation';
import { productPage } from '../../data/catalog/search';
import { storesOf } from '../../data/offlineStores';
import { shopRules, storeRules } from '../../data/shopfront/catalogRules';
import { egiftTemplates } from '../../data/shopfront/egiftTemplates';
import { homeBanners } from '../../data/shopfront/homeBanners';
import { navigationMenus } from '../../data/shopfront/menus';
import { isServed } from '../../data/shopfront/overlayBanners';
import { valuePacks } from '../../data/shopfront/picks';
import { promotionBanners } from '../../data/shopfront/promotions';
import type { Call, Routes } from '../../kit/call';
import { list, matching, paged, sorted, without } from '../../kit/list';

/**
 * The `isServed` test covers both sources, and home banners come ahead of promotion banners.
 */
const bannersOf = ({ market }: Call) =>
  [...homeBanners(market), ...promotionBanners(market)].filter(isServed);

export const routes: Routes = {
  'GET /banners': (call) => list(bannersOf(call), call),

  'GET /banners/all': (call) => {
    // `locations` names the groups to build and is not a property to match, so it is taken out
    // before the other filters apply.
    const banners = matching(bannersOf(call), without(call.filter, 'locations'));
    // Accepts a missing value, a single one or a list. A missing value gives no names and so an
    // empty object.
    const locations = [call.filter.locations ?? []].flat().map(String);
    // A location without banners still gets its key, with an empty list.
    return Object.fromEntries(
      locations.map((name) => [name, banners.filter(({ location }) => location === name)]),
    );
  },

  'GET /v3/navigation-menus': (call) => list(navigationMenus(call.market), call),

  'GET /v3/value-pack': (call) => productPage(valuePacks(call.market), call),

  // `skip` and `limit` page the products of each rule, not the rules.
  'GET /v3/catalog-rules/detail': (call) => {
    // A missing or unknown store id falls back to the rules of the shop.
    const store = storesOf(call.market).find(({ _id }) => _id === call.filter.store_id);
    const rules = store ? storeRules(store) : shopRules(call.market);
    return sorted(matching(rules, call.filter), call.query.sort).map((rule) => ({
      ...rule,
      products: presentProducts(paged(rule.products, call), call),
    }));
  },

  'GET /v3/egift-templates': (call) => list(egiftTemplates(call.market), call),
};
