import { sandbox, startApp } from '@test/sandbox';
import { BestSellers } from './BestSellers';

it('loads the campaign with its first product section, and continues the section opened last', async () => {
  const { bestSellers } = (await startApp()).shopStore;
  await sandbox.hold('/sections/');
  const opening = bestSellers.getBestSellerData();
  await sandbox.received('/sections/');
  expect(bestSellers.getBestSellerLoading).toBe(true);
  await sandbox.release();
  await Promise.all([opening, bestSellers.getRecentReviewData()]);

  expect(bestSellers.getBestSellerLoading).toBe(false);
  expect(bestSellers.getBestSellerProductArticle).toHaveLength(12);
  expect(bestSellers.getRecentReviewResponse?.[0]?.reviews?.details).toBeTruthy();

  expect(await bestSellers.getBestSellerProductArticleData()).toEqual({ status: 'ignored' });

  const sectionName = bestSellers.getBestSellerProductCategory?.title ?? '';
  await bestSellers.getBestSellerBySectionData({ slug: 'best-seller', sectionName, category: 'Bath & Body' });
  await bestSellers.getBestSellerProductArticleData();
  await bestSellers.more.loadMore();

  const departments = bestSellers.getBestSellerProdDataResponse?.map(
    ({ parent_category }) => parent_category?.name,
  );
  expect(departments).toEqual(Array(24).fill('Bath & Body'));
});

it('opens the campaign of an earlier visit with its products, if that of today cannot be had', async () => {
  const { bestSellers } = (await startApp()).shopStore;
  await bestSellers.getBestSellerData();
  const later = new BestSellers(bestSellers.getBestSellerResponse);
  await sandbox.fail('/campaigns/best-seller', { times: 1 });
  await later.getBestSellerData();
  expect(later.getBestSellerResponse?.slug).toBe('best-seller');
  expect(later.getBestSellerProductArticle).toHaveLength(12);
});

it('falls back to the default tabs once the campaign is gone, but not on any other failure', async () => {
  const { bestSellers } = (await startApp('vn')).shopStore;
  const { defaults } = bestSellers;
  await sandbox.fail('/campaigns/best-seller', { times: 1 });
  await bestSellers.getBestSellerData();
  expect(defaults.getDefaultBestSellerResponse).toBeNull();

  await bestSellers.getBestSellerData();
  await sandbox.fail('/campaigns/best-seller', { status: 404, errorCode: 'PROMOTION_NOT_FOUND' });
  await bestSellers.getBestSellerData();
  expect(bestSellers.getBestSellerResponse).toBeNull();
  expect(defaults.getDefaultBestSellerResponse?.[0]?.categories.map(({ name }) => name)).toEqual([
    'All',
    'Skin Care',
    'Makeup',
    'Hair Care',
    'Bath & Body',
    'Fragrance',
  ]);

  await defaults.getBestSellerProductsData(1);
  expect(defaults.getBestSellerProductsResponse).toHaveLength(50);
  expect(await sandbox.requests('"is_active_in_tavrine_vn":true')).toHaveLength(1);

  await sandbox.answer('/v3/best-seller', [{ _id: 'd', id_categories: [{ _id: 'c', is_active: false }] }]);
  await defaults.getDefaultBestSellerData();
  expect(defaults.getDefaultBestSellerResponse).toBeNull();
});
