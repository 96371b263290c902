import { ACCOUNTS, sandbox, startApp } from '@test/sandbox';
import { watchToasts } from '@test/toasts';

const start = async () => (await startApp(ACCOUNTS.sari)).profileStore;
const records = (first: number, count: number) =>
  Array.from({ length: count }, (_, index) => ({ _id: `r${first + index}` }));
const queriesOf = async (match: string) => (await sandbox.requests(match)).map(({ query }) => query);

test("another user's feed leaves the own one alone, and only an empty page ends a feed", async () => {
  const { feeds } = await start();
  await sandbox.answer('/user/me?', records(0, 3));
  await sandbox.answer('/user/her?', []);
  await feeds.getNonExpertFeedData(true, { userId: 'me', types: ['add-review', 'collection'] });
  await feeds.getNonExpertFeedData(false, { userId: 'her', types: ['video'] });

  expect([feeds.own.items.length, feeds.own.hasMore, feeds.other.hasMore]).toEqual([3, true, false]);
});

test('own reviews page by number under their filter, and miss none after a deletion', async () => {
  const { reviews } = await start();
  await sandbox.answer('/newsfeeds/user/', records(0, 10));
  await reviews.getProfileReviewData({ userId: 'me', filter: { 'product.brand.id': { $in: ['b'] } } });

  reviews.own.remove(({ _id }) => _id === 'r0');
  await sandbox.answer('/newsfeeds/user/', records(1, 10));
  await reviews.own.loadMore();
  await reviews.own.loadMore();

  expect(reviews.getProfileReviewResponse).toEqual(records(1, 10));
  const filter = '{"object_type":{"$in":["add-review"]},"product.brand.id":{"$in":["b"]}}';
  expect(await queriesOf('/newsfeeds/user/')).toEqual(
    ['1', '1', '2'].map((page) => ({ filter, page, per_page: '10', sort: '-created_at' })),
  );
});

test("another user's filtered reviews keep their filter on further pages", async () => {
  const { reviews } = await start();
  await sandbox.answer('/user-reviews/', records(0, 10));
  await reviews.getSpecificUserReviewData({ userId: 'her', filter: { a: 1 } });
  await reviews.other.loadMore();

  expect((await queriesOf('/user-reviews/')).at(-1)).toMatchObject({ filter: '{"a":1}', skip: '10' });
});

test.each([
  [true, ['r1 featured', 'r3 featured', 'r0', 'r2'], 'Koleksimu berhasil di update'],
  [false, ['r0 featured', 'r1', 'r2', 'r3'], 'Too many'],
])('saving the featured collections with success %s', async (success, order, toast) => {
  const { collections } = await start();
  const toasts = watchToasts();
  await sandbox.answer('/collections?', [{ _id: 'r0', is_featured: true }, ...records(1, 3)]);
  await sandbox.fail('/featured/bulk', { status: 200, success, message: 'Too many' });
  await collections.getUserAllCollectionData({ userId: 'me' });

  await collections.updateFeaturedProductData({ collections: [{ _id: 'r3' }, { _id: 'r1' }] });

  expect(
    collections.own.items.map(({ _id, is_featured }) => (is_featured ? `${_id} featured` : _id)),
  ).toEqual(order);
  expect(toasts()).toEqual([toast]);
});

test("one user's featured collections never show on the next user's page", async () => {
  const { collections } = await start();
  await sandbox.answer('"her"', records(0, 1));
  await sandbox.fail('"him"');
  await collections.getUserFeaturedCollectionData({ userId: 'her' }, true);
  await collections.getUserFeaturedCollectionData({ userId: 'him' }, true);

  expect(collections).toMatchObject({ getCollectionOtherResponse: null, getCollectionResponse: null });
});

test('the next page of those she follows skips nobody after she has unfollowed one', async () => {
  const { follows, followLists } = await start();
  await followLists.getListFollowing(ACCOUNTS.sari._id);
  await follows.unfollowUser(followLists.following.items[0]?._id ?? '');
  await followLists.following.loadMore();

  expect((await queriesOf('/followee')).map(({ skip }) => skip)).toEqual(['0', '9']);
});

test('each follow tells its own caller how it ended', async () => {
  const { follows } = await start();
  await sandbox.fail('follow');
  await sandbox.answer('/her/follow', null);

  const outcomes = await Promise.all([
    follows.followUser('her'),
    follows.followUser('him'),
    follows.unfollowUser('him'),
    follows.bulkFollow({ ids: records(0, 2) }),
  ]);

  expect(outcomes.map(({ status }) => status)).toEqual(['fulfilled', 'rejected', 'rejected', 'rejected']);
});

test('the review filter offers the brands and their origins by letter', async () => {
  const { reviewFilterOptions: options } = await start();
  await options.getBrandLetterData();

  expect(options.getBrandLetterWithAlphabetResponse?.flatMap(({ data }) => data)).toContainEqual(
    expect.objectContaining({ name: 'Lumivra' }),
  );
  expect(options.getBrandOriginListWithAlphabetResponse?.map(({ title }) => title)).toContain('V');
});
