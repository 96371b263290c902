import { KNOWN } from '@sandbox/data/catalog/knownProducts';
import { ACCOUNTS, sandbox, startApp } from '@test/sandbox';
import { when } from 'mobx';
import { publishedReviewsOf } from '@/services/publicApi/reviews';
import type { Filter } from '@/types/api';
import { getAgeGroupFilterValue, getRatingFilterValue } from '@/utils/reviewFilters';
import { categoryFilter } from './browsing/categoryFilter';
import { OriginBrands } from './browsing/OriginBrands';

const NOTHING_CHOSEN = { brandId: null, countryId: null, beautyTags: null, review_stats: null };

test.each(['id', 'vn'] as const)("a product's reviews in %s add up to its statistics", async (market) => {
  const { productPage, productReviews, counts } = (await startApp(market)).reviewStore;
  const filter = publishedReviewsOf(KNOWN.serum);
  await productPage.getDetailProductReviewData({ id: KNOWN.serum });
  await counts.getAllTypeReviewCount(KNOWN.serum, filter);
  await counts.getProductExpertReviewCount(KNOWN.serum);
  await productReviews.getReviewData('user_reviews', { filter, sort: '-created_at -total_likes' });
  while (productReviews.pager.hasMore) await productReviews.pager.loadMore();

  const reviews = productReviews.pager.items;
  const stats = productPage.getDetailProductReviewResponse?.review_stats;
  expect(new Set(reviews.map(({ owner }) => owner?.id)).size).toBe(stats?.total_reviews);
  expect(reviews.filter((review) => review.is_recommended === 'yes')).toHaveLength(
    stats?.total_recommended_count ?? 0,
  );
  const texture = reviews.reduce((sum, review) => sum + (review.star_texture ?? 0), 0) / reviews.length;
  expect(texture).toBeCloseTo(stats?.average_rating_by_types?.star_texture ?? 0, 1);
  expect(counts).toMatchObject({
    getTotalReviewCountResponse: 48,
    getTotalReviewCountImageResponse: reviews.filter(({ images }) => images?.length).length,
    getTotalReviewCountExpertResponse: reviews.filter(({ owner }) => owner?.is_expert_reviewer).length,
    getProductShopperReviewCountResponse: reviews.filter((review) => review.is_verified_purchase).length,
  });
});

test("each of the list's filters keeps some reviews and drops others", async () => {
  const { counts, categories } = (await startApp()).reviewStore;
  await categories.getConcernTagsData(['jenis-kulit']);
  const filters: Filter[] = [
    { average_rating: [getRatingFilterValue(4)] },
    { 'user.birthday_date': getAgeGroupFilterValue(25) },
    { 'user.skin_types.id': { $in: [categories.getConcernTagsResponse?.[0]?.subtags?.[0]?._id] } },
  ];
  for (const filter of filters) {
    await counts.getTotalReviewCount(KNOWN.serum, { ...publishedReviewsOf(KNOWN.serum), ...filter });
    expect(counts.getTotalReviewCountResponse).toBeGreaterThan(0);
    expect(counts.getTotalReviewCountResponse).toBeLessThan(48);
  }
});

test('a failed count is no number, and a repeated request is no failure', async () => {
  const { counts, productReviews } = (await startApp()).reviewStore;
  const filter = publishedReviewsOf(KNOWN.serum);
  await sandbox.fail('is_expert_reviewer', { status: 200 });
  await counts.getAllTypeReviewCount(KNOWN.serum, filter);
  expect(counts).toMatchObject({
    getTotalReviewCountResponse: 48,
    getTotalReviewCountImageResponse: expect.any(Number),
    getTotalReviewCountExpertResponse: null,
  });

  const load = () => productReviews.getReviewData('user_reviews', { filter, sort: '-created_at' });
  await Promise.all([load(), load()]);
  expect(productReviews.pager).toMatchObject({ error: null, loading: false, items: { length: 6 } });
});

test('further pages of the recent reviews overlap without repeating a review, also after a return', async () => {
  const { recent } = (await startApp()).reviewStore;
  await recent.getReviewData('recentreview');
  await recent.pager.loadMore();
  await recent.pager.loadMore();
  const requests = await sandbox.requests('GET /api/public/reviews');
  expect(requests.map(({ query }) => query.skip)).toEqual([undefined, '6', '16']);
  expect(recent.getReviewRecentListResponse).toHaveLength(26);

  await recent.pager.revisit();
  expect(recent.getReviewRecentListResponse).toHaveLength(30);
  await recent.pager.loadMore();
  expect(recent.getReviewRecentListResponse).toHaveLength(36);
});

test.each([ACCOUNTS.sari, ACCOUNTS.linh])(
  'the Review tab fills for $user_name and forgets her',
  async (member) => {
    const { reviewStore, authStore } = await startApp(member);
    const { account, rails, recentlyBought, productChoice } = reviewStore;
    await account.getUsersAccounts();
    expect(account.getBeautyProfileResponse).toMatchObject({ jenis_kulit: ['Kulit Kering'] });

    const types = ['curated', 'trending', 'trendingTitle', 'love'] as const;
    await Promise.all(types.map((type) => rails.getProductData(type, member.market === 'vn')));
    await rails.getBannerData(['expert-choice-banner', 'homepage-review']);
    await recentlyBought.getUsersData();
    await productChoice.getProductToReviewData();
    expect(rails).toMatchObject({
      getProductDataLoading: false,
      getProductDataError: null,
      getBannerResponse: { length: 2 },
      getProductCuratedResponse: { length: 20 },
      getProductTrendingHomeResponse: { length: 20 },
      getProductLoveHomeResponse: { length: 10 },
    });
    expect(productChoice.getProductToReviewType).toBe('recently-bought');

    await authStore.logout();
    expect(account).toMatchObject({ getUsersAccountResponse: null, getBeautyProfileResponse: null });
    // Or the next member's home would take her profile for an empty one until it has come.
    expect(account.getUsersAccountDone).toBe(false);
    expect(rails.getProductLoveHomeResponse).toBeNull();
    expect(productChoice.getProductToReviewResponse).toBeNull();
    await productChoice.getProductToReviewData();
    expect(productChoice.getProductToReviewType).toBe('trending');
  },
);

test('the category filter drops what is null and keeps the default of what is missing', () => {
  expect(
    categoryFilter({ ...NOTHING_CHOSEN, brandId: [], review_stats: 4, is_active_in_tavrine: false }),
  ).toEqual({
    'brand.id': { $in: [] },
    is_active_in_review: true,
    $and: [{ 'review_stats.average_rating': { $gte: 4, $lte: 4.999 } }],
    'user.skin_types.id': null,
    'user.hair_types.id': null,
  });
});

test('a category is explored by brand, and that brand on its own page', async () => {
  const { categories, categoryProducts, brands, brandPage } = (await startApp()).reviewStore;
  await categories.getCategoriesDetailData(100, 'detailCategory');
  await categories.getCategoriesDetailData(100, 'filterBrandList');
  const categoryId = categories.getCategoriesDetailResponse?.[0]?._id;
  const brandId = categories.getFilterBrandListlResponse?.filter(({ name }) => name === 'Lumivra') ?? [];
  const state = { ...NOTHING_CHOSEN, brandId, is_active_in_tavrine: false };
  await categoryProducts.getSearchCategoriesData(categoryId, 'filter', state);
  await categoryProducts.getSearchCategoriesData(categoryId, 'count', state);
  while (categoryProducts.pager.hasMore) await categoryProducts.pager.loadMore();
  expect(categoryProducts.pager.items.map(({ brand }) => brand?.name)).toEqual(
    Array(categoryProducts.getSearchCountResponse ?? 0).fill('Lumivra'),
  );

  await brands.getBrandsData();
  await when(() => brands.getFeaturedBrandsResponse?.length === 10);
  expect(brands.getBrandsResponseNotNullAlphabet?.brands_name).toContain('#');
  const ofOrigin = new OriginBrands(brands, brandId[0]?.country_tag_id ?? '');
  expect(ofOrigin.getFilteredBrandOriginResponse?.map(({ name }) => name)).toContain('Lumivra');

  await brandPage.GetBrandDetailData('101');
  await brandPage.getPopularReview(brandPage.getBrandDetailResponse?.[0]?._id ?? '');
  expect(brandPage.getPopularReviewResponse?.map(({ product }) => product?.brand?.name)).toEqual(
    Array(10).fill('Lumivra'),
  );

  await categories.getConcernTagsData(['jenis-kulit']);
  const dry = categories.getConcernTagsResponse?.[0]?.subtags?.find(({ name }) => name === 'Kulit Kering');
  await brandPage.getProductBrand({
    filter: { 'brand.my_kivo_sql_id': 101, 'tags.id': { $in: [dry?._id] } },
  });
  expect(brandPage.getProductBrandResponse?.map(({ id }) => id)).toContain(KNOWN.serum);
});

test('experts, contents and users are paged, filtered and found', async () => {
  const { experts, expertDirectory, contents, userSearch } = (await startApp('vn')).reviewStore;
  await experts.getExpertProfileBanner();
  await experts.getMeetOurExpertBanner();
  await experts.pager.load();
  while (experts.pager.hasMore) await experts.pager.loadMore();
  expect(experts.constructedExpertProfileBannerResponse?.map(({ length }) => length)).toEqual([3, 3]);
  expect(experts.getMeetOurExpertBannerResponse).toHaveLength(1);
  await when(() => !experts.pager.counting);
  expect(experts.getMeetOurExpertReviewResponse).toHaveLength(experts.getMeetOurExpertReviewCountResponse);
  expect(await sandbox.requests('/reviews/count')).toHaveLength(1);

  await expertDirectory.getMeetOurExpertRoles();
  const [all, role] = expertDirectory.getMeetOurExpertRolesResponse ?? [];
  expect(all?.slug).toBe('all');
  await expertDirectory.getMeetOurExpertUsers();
  await when(() => !expertDirectory.pager.counting);
  expect(expertDirectory.pager).toMatchObject({ total: 18, hasMore: true });
  await expertDirectory.getMeetOurExpertUsers({ filter: { expert_role: role?.slug } });
  await when(() => !expertDirectory.pager.counting);
  expect(expertDirectory.pager).toMatchObject({ total: 5, hasMore: false });

  await contents.getContentsData({ filter: { keyword: 'chong nang', types: ['article'] } }, 'article');
  expect(contents.getArticleContent?.map(({ article }) => article?.post_title)).toEqual([
    'Bôi bao nhiêu kem chống nắng là đủ?',
  ]);
  await userSearch.getUsersReviewData({ filter: { keyword: 'linh', types: ['user'] }, limit: 5 });
  expect(userSearch.getUsersReviewResponse?.user).toMatchObject([
    { name: 'Linh Nguyễn', has_relation: 'follow' },
  ]);
});

test('the lists beside a product, the curated page and the popular contents fill', async () => {
  const { productPage, curated, brandPage, contents } = (await startApp()).reviewStore;
  await productPage.getDetailProductReviewData({ id: KNOWN.serum });
  const { _id = '', category, brand } = productPage.getDetailProductReviewResponse ?? {};
  await productPage.getRelatedProductReview(category?.id ?? '', _id);
  await productPage.getMostReviewProductsbyCategoryData(category?.id ?? '');
  await brandPage.categories.getBrandCategoryData({ 'brand.slug': brand?.slug });
  await curated.getCuratedProductData({ filter: { is_reviewed: true, is_use_filter: true }, sort: 'name' });
  await contents.getVideoContentData({
    filter: { object_type: { $in: ['video'] }, type: 'recent' },
    limit: 10,
  });

  expect(productPage.getProductResponse?.map((product) => product._id)).not.toContain(_id);
  expect(productPage.getMostReviewProductsbyCategoryResponse).toHaveLength(10);
  expect(brandPage.categories.getBrandCategoryResponse?.length).toBeGreaterThan(0);
  expect(curated.getCuratedProductListBrandResponse).toHaveLength(20);
  expect(contents).toMatchObject({
    getVideoContentDataResponse: { length: 10 },
    getVideoContentDataCountResponse: 12,
  });
});
