import { knownProduct } from '@sandbox/data/catalog/products';
import { PRICE_KEY } from '@/components/productFilters/filterState';
import type { BrandPromotion } from '@/types/brandPage';
import type { CampaignSection, NewArrivalEntry, SectionBanner } from '@/types/campaign';
import { bannerAction } from './bestSellers/bannerRules';
import { getYoutubeVideoId, isLongDescription, placePromotions } from './brand/brandRules';
import { categoryQuery, initialNarrowing, promotionCondition } from './category/categoryQuery';
import { withPriceGuard } from './lists/priceGuard';
import { newArrivalKind, slideProducts } from './newArrivals/sectionRules';

describe('the category query', () => {
  it('bounds new arrivals by date in Indonesia and sorts them by arrival in Vietnam', () => {
    const now = new Date(2024, 4, 31, 12);
    expect(initialNarrowing(true, false, now).conditions).toEqual({ created_at: { $gt: '2024-03-02' } });
    expect(initialNarrowing(true, true, now)).toMatchObject({
      conditions: {},
      sort: '-active_for_tavrine_vn_at',
    });
  });

  it("lists a promotion's category or tags, not its category alone", () => {
    const record = { _id: 'c', name: 'Promo', product_tags: [{ my_kivo_sql_id: 7 }] };
    const promotion = promotionCondition(record, 'promo');
    expect(categoryQuery({ promotion }, initialNarrowing(false, false)).filter).toEqual({
      is_active_in_tavrine: true,
      $or: [{ 'categories.id': 'c' }, { 'tags.my_kivo_sql_id': { $in: [7] } }],
    });
  });

  it('keeps a chosen price range under a price sort', () => {
    const filter = { [PRICE_KEY]: { $gte: 0, $lte: 200_000 } };
    expect(withPriceGuard(filter, `-${PRICE_KEY}`)).toEqual({
      [PRICE_KEY]: { $gte: 0, $lte: 200_000, $gt: 0 },
    });
    expect(withPriceGuard({}, 'name')).toEqual({});
  });
});

describe('the brand page', () => {
  it.each([
    ['https://www.youtube.com/watch?feature=share&v=abcDEF_12-3', 'abcDEF_12-3'],
    ['youtu.be/abcDEF_12-3?t=4', 'abcDEF_12-3'],
    ['<iframe src="https://example.com/embed/short1"></iframe>', 'short1'],
    ['https://example.com/watch?v=abcDEF_12-3', undefined],
  ])('finds the video of %s', (url, id) => {
    expect(getYoutubeVideoId(url)).toBe(id);
  });

  it('measures a description without its markup', () => {
    expect([160, 161].map((length) => isLongDescription(`<p><b>${'a'.repeat(length)}</b></p>`))).toEqual([
      false,
      true,
    ]);
  });

  it('places a promotion only in the tabs that it is active in', () => {
    const home: BrandPromotion = {
      _id: 'a',
      name: 'a',
      tab_home_position: 'default',
      is_active_in_home_tab: true,
    };
    const promo = { ...home, is_active_in_home_tab: false, is_active_in_promo_tab: true };
    expect(placePromotions([home, promo])).toMatchObject({
      aboveBestSeller: [],
      defaultPositionBanner: [home],
      brandPromotionsTabPromo: [promo],
    });
  });
});

describe('new-arrival sections', () => {
  const title = 'SECTION-CATEGORY PRODUCT 1';
  it.each<[Partial<CampaignSection>, string]>([
    [{ title, product_category: [{ title: 'a' }], product: [{ id: 1 }] }, 'category-tabs'],
    [{ title, product_category: [], product: [{ id: 1 }], banner_type: 'hero' }, 'product-rail'],
    [{ banner_type: 'none', type: 'product', product: [] }, 'none/product'],
  ])('draws %j as %s', (section, kind) => {
    expect(newArrivalKind({ _id: 's', title: 'Other', ...section })).toBe(kind);
  });

  it("lends the running banner's products within its section only", () => {
    const serum = knownProduct('serum', 'id');
    const entries: NewArrivalEntry[] = [
      { title: 'running', banner_title: 'A', products: [serum] },
      { title: 'waiting', banner_title: 'A', products: [] },
      { title: 'other', banner_title: 'B', products: [] },
    ];
    const shown = (name: string) => slideProducts(entries, { title: name, more_info: { products: [serum] } });
    expect([shown('waiting'), shown('other')]).toEqual([[serum], []]);
  });
});

describe('a best-seller banner', () => {
  const category = { id: 'c', name: 'Makeup', slug: 'makeup' };
  const tabs = { page_type: 'best_seller' };
  it.each<[SectionBanner['more_info'], object]>([
    [
      { category, popup: { single: { is_active: true, data: { image: { mobile: 'a.png' } } } } },
      { open: 'sheet' },
    ],
    [{ category, popup: { single: { is_active: true } } }, { open: 'category' }],
    [
      { category, mobile_apps_link: tabs },
      { open: 'defaultTabs', key: 'c' },
    ],
    [
      { category: { ...category, slug: '' }, mobile_apps_link: { page_type: 'show_product' } },
      { open: 'link' },
    ],
    [{}, { open: 'nothing' }],
  ])('with %j answers %j', (more_info, action) => {
    expect(bannerAction({ more_info })).toMatchObject(action);
  });
});
