import { PROMO_CATEGORY } from '@sandbox/data/catalog/categories';
import {
  BRAND_CAMPAIGN_SLUG,
  CAMPAIGN_SLUG,
  EMPTY_CAMPAIGN_SLUG,
  PROMOTION_SLUG,
} from '@sandbox/data/shopfront/links';
import { sandbox, startApp } from '@test/sandbox';
import { openTopic } from '@/stores/core/openTopics';
import type { CampaignProductGroup } from '@/types/campaign';
import { CampaignTab } from './CampaignTab';

const slug = CAMPAIGN_SLUG;

const sizesOf = (groups: CampaignProductGroup[] | null) =>
  Object.fromEntries(groups?.map(({ title, product, posts }) => [title, (posts ?? product).length]) ?? []);

async function openCampaign() {
  const { shopStore } = await startApp();
  await shopStore.campaign.getCampaignData({ slug });
  return shopStore;
}

it('loads the first products of each kind of section', async () => {
  const { campaign } = await openCampaign();

  expect(sizesOf(campaign.getProductCampaignResponse)).toMatchObject({
    'Top Deals': 10,
    'Brand Focus': 10,
    'Rouge Ondelle': 5,
    'Yukihada Lab': 5,
    Articles: 3,
    Videos: 3,
  });
  expect(sizesOf(campaign.getProductCampaignCategoryResponse)).toEqual({
    'Skin Care': 5,
    Makeup: 0,
    Fragrance: 0,
  });
  expect(campaign.getProductBannerResponse).toHaveLength(4);
});

it('loads the products of all banners of a long row, for each is bought from its own banner', async () => {
  const { campaign } = (await startApp()).shopStore;
  const banner = [{ more_info: { product_detail: {} } }];
  await sandbox.answer(`/campaigns/${slug}?`, {
    slug,
    sections: [{ title: 'Top Deals', banner_type: 'product', banner }],
  });
  await campaign.getCampaignData({ slug });
  expect(campaign.getProductBannerResponse?.length).toBeGreaterThan(10);
});

it('pages a sliding category of thirty to its end, and keeps it when the campaign is loaded anew', async () => {
  const { campaign } = await openCampaign();
  const group = () => campaign.getProductCampaignCategoryResponse?.[0];
  while (group()?.next) {
    await campaign.getCampaignProductCategoryData({
      slug,
      parent_title: 'By Category',
      title: 'Skin Care',
      skip: (group()?.skip ?? 0) + 5,
      is_slider: true,
    });
  }
  expect(group()?.product).toHaveLength(30);

  await campaign.getCampaignData({ slug });
  expect(group()?.product).toHaveLength(30);
  expect(group()?.next).toBe(false);
});

it('opens without a section that hangs, and brings it up to date however long that takes', async () => {
  const { campaign } = (await startApp()).shopStore;
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  for (const [load, topDeals] of [undefined, 10].entries()) {
    await sandbox.hold('/sections/Top');
    const loading = campaign.getCampaignData({ slug });
    await sandbox.received('/sections/Videos', load + 1);
    const pending = async () => (await sandbox.requests('/sections/')).filter(({ status }) => !status);
    while ((await pending()).length > 1);
    await jest.advanceTimersByTimeAsync(8000);
    await sandbox.release();
    await loading;
    expect(sizesOf(campaign.getProductCampaignResponse)['Top Deals']).toBe(topDeals);
  }
  jest.useRealTimers();
});

it('adds a further page to its own group, on the page or in the tab, without repeats', async () => {
  const { campaign, campaignTab } = await openCampaign();
  await campaign.fetchMoreCampaignData({ slug, title: 'Top Deals', skip: 8 });
  expect(sizesOf(campaign.getProductCampaignResponse)['Top Deals']).toBe(18);

  await campaignTab.getCampaignTabData({ tabCode: 'tab-1' });
  await campaign.fetchMoreCampaignData({ slug, title: 'Skin Picks', skip: 5, index: 1, tabCode: 'tab-1' });
  expect(sizesOf(campaignTab.getProductCampaignTabResponse)).toEqual({ 'Skin Picks': 10 });

  await campaignTab.getCampaignTabData({ tabCode: 'tab-2' });
  expect(sizesOf(campaignTab.getProductCampaignTabCategoryResponse)).toEqual({ Lipstick: 8, Foundation: 6 });
});

it('two rows that show the same tab both get its products', async () => {
  const root = await startApp();
  const { campaign } = root.shopStore;
  await campaign.getCampaignData({ slug });
  const rows = [1, 2, 3].map(() => new CampaignTab(root, campaign));
  rows.forEach(openTopic);
  await Promise.all(rows.map((row) => row.getCampaignTabData({ tabCode: 'tab-2' })));
  for (const row of rows)
    expect(sizesOf(row.getProductCampaignTabCategoryResponse)).toEqual({ Lipstick: 8, Foundation: 6 });
});

it('a superseded page sends nothing more and writes nothing', async () => {
  const { campaign } = (await startApp()).shopStore;
  await sandbox.hold(`/campaigns/${slug}?`);
  const first = campaign.getCampaignData({ slug });
  await sandbox.received(`/campaigns/${slug}?`);
  await campaign.getCampaignData({ slug: BRAND_CAMPAIGN_SLUG });
  await sandbox.release();

  expect(await first).toEqual({ status: 'ignored' });
  expect(campaign.getCampaignResponse?.name).toBe('Lumivra Week');
  expect(await sandbox.requests(`/${slug}/sections`)).toEqual([]);
});

it.each([
  ['has no sections', EMPTY_CAMPAIGN_SLUG, undefined],
  ['has a slug that tries to leave its path', `${slug}/../../brands`, 404],
  ['has a section that fails', slug, 500],
])('holds nothing of a campaign that %s', async (_, asked, status) => {
  const { campaign } = (await startApp()).shopStore;
  await sandbox.fail('/sections/Brand');
  await campaign.getCampaignData({ slug: asked });

  expect([campaign.getCampaignResponse, campaign.getProductCampaignResponse]).toEqual([null, null]);
  expect(campaign.getCampaignError?.status).toBe(status);
});

it('loads a promotion page, its see-all list, a promotion category and the promotions', async () => {
  const { campaign, seeAll, promotions } = (await startApp('vn')).shopStore;
  await campaign.getCampaignData({ slug: PROMOTION_SLUG, isPromotion: true });
  expect(sizesOf(campaign.getProductCampaignResponse)).toEqual({
    Stars: 3,
    'Skin Deals': 10,
    'Makeup Deals': 8,
  });

  await seeAll.fetchSeeAllCampaignProductData({
    slug: PROMOTION_SLUG,
    title: 'Skin Deals',
    isPromotion: true,
  });
  while (seeAll.pager.hasMore) await seeAll.pager.loadMore();
  expect(seeAll.fetchSeeAllCampaignProductResponse).toHaveLength(24);

  await promotions.getDetailProductCampaign(PROMO_CATEGORY._id);
  await promotions.getListProductCampaign(
    PROMO_CATEGORY._id,
    promotions.getDetailProductCampaignResponse?.sections ?? [],
  );
  expect(
    promotions.getListProductCampaignResponse?.map(({ title, product }) => [title, product.length]),
  ).toEqual([
    ['Serum', 5],
    ['Toner', 5],
  ]);

  await promotions.getPromotions();
  expect(Object.values(promotions.getPromotionsResponse ?? {}).map((group) => group?.length)).toEqual([
    3, 1, 2, 4, 2,
  ]);
});

it('loads new arrivals a few sections at a time, each once, and pages their categories', async () => {
  const { newArrivals } = (await startApp()).shopStore;
  const entries = () => newArrivals.getNewArrivalCampaignSectionResponse ?? [];
  await newArrivals.getNewArrivalCampaignData(3);
  expect(entries().map(({ products }) => products.length)).toEqual([12, 8, 0]);

  await newArrivals.getNewArrivalSectionMore(3);
  await Promise.all([newArrivals.getNewArrivalSectionMore(3), newArrivals.getNewArrivalSectionMore(3)]);
  expect(entries()).toHaveLength(4);

  const { title = '', banner_title = '' } = entries()[3] ?? {};
  await newArrivals.fetchSectionCategoryProduct(banner_title, title, 10, 10);
  expect(entries()[3]?.additional?.next).toBe(true);
  await newArrivals.fetchSectionCategoryProduct(banner_title, title, 10, 20);
  expect([entries()[3]?.products.length, entries()[3]?.additional?.next]).toEqual([24, false]);
});
