import { KNOWN } from '@sandbox/data/catalog/knownProducts';
import { ACCOUNTS, sandbox, signIn, startApp } from '@test/sandbox';
import { watchToasts } from '@test/toasts';
import { waitFor } from '@testing-library/react-native';
import type { NewsfeedStore } from './NewsfeedStore';

function first<Item>(items: readonly Item[] | null | undefined) {
  const [item] = items ?? [];
  if (!item) throw new Error('The list is empty');
  return item;
}

test.each(['id', 'vn'] as const)('every tab of the feed fills in %s', async (market) => {
  const { newsfeedStore, profileStore } = await startApp(market);
  const { feed, shorts } = newsfeedStore;
  const { follows } = profileStore;
  for (const tab of ['semua', 'review', 'video', 'artikel', 'collection'] as const) {
    feed.triggerNewsfeedTabLoader();
    await feed.getNewsFeedData({ tab });
    await feed.getNewsFeedData({ tab, fetchMore: true });
  }
  await shorts.getNewsfeedShortsVideo();
  await follows.getWhosToFollow();

  expect(feed.newsfeedTabLoading).toBe(false);
  expect(feed.all).toMatchObject({
    newsfeedAllShortVideoList: { length: 3 },
    newsfeedAllArticleList: { length: 6 },
    newsfeedAllReviewList: { length: 4 },
    newsfeedAllCollectionList: { length: 4 },
  });
  expect(feed.newsfeedReviewListData.filter(({ review }) => review)).toHaveLength(8);
  expect(feed.newsfeedArticleListData.filter(({ article }) => article)).toHaveLength(8);
  expect(feed.newsfeedCollectionListData.filter(({ collection }) => collection)).toHaveLength(8);
  expect(feed.videos).toMatchObject({
    newsfeedLongVideoCount: 6,
    pager: { hasMore: false, items: { length: 2 } },
  });
  expect(shorts.newsfeedShortVideoList).toHaveLength(feed.videos.newsfeedShortVideoCount);
  expect(follows.getWhosToFollowListResponse).toHaveLength(5);
});

test('a like reaches every copy of its post, and a failed one none', async () => {
  const store = await startApp(ACCOUNTS.sari);
  const { newsfeedStore, reviewStore, profileStore, authStore } = store;
  const { feed, openPost, likes } = newsfeedStore;
  const { follows } = profileStore;
  await feed.getNewsFeedData({ tab: 'review' });
  const { _id, owner_id = '', total_likes = 0 } = first(feed.newsfeedReviewListData);
  await openPost.getNewsfeedDetails(_id);
  await reviewStore.recent.getReviewData('recent');
  await profileStore.feeds.getNonExpertFeedData(false, { userId: owner_id, types: ['add-review'] });
  const copies = () =>
    [
      first(feed.newsfeedReviewListData),
      first(reviewStore.recent.getReviewRecentResponse),
      openPost.getNewsfeedDetailsResponse,
      profileStore.feeds.other.items[0],
    ].map((copy) => [copy?.has_liked, copy?.total_likes]);

  await sandbox.fail('POST /api/public/newsfeed', { times: 1 });
  expect((await likes.likeNewsfeed(_id)).status).toBe('rejected');
  expect(copies()).toEqual(Array(4).fill([false, total_likes]));
  await likes.likeNewsfeed(_id);
  expect(copies()).toEqual(Array(4).fill([true, total_likes + 1]));

  // As on a page that was loaded before the sign-in. The back end then answers the first toggle with a removal.
  newsfeedStore.copies.updatePost(_id, (post) => ({ ...post, has_liked: false }));
  await likes.likeNewsfeed(_id, true);
  expect(copies()).toEqual(Array(4).fill([true, total_likes + 1]));

  await authStore.logout();
  expect(copies().map(([isLiked]) => Boolean(isLiked))).not.toContain(true);

  await signIn(store, ACCOUNTS.dewi);
  await likes.getNewsfeedLikesDetails(_id);
  await follows.followUser(ACCOUNTS.sari._id);
  const { user } = first(likes.pager.items);
  expect([user?.user_name, follows.isFollowing(user?.id ?? '', user?.has_relation)]).toEqual(['sari', true]);
});

test('a short shows what is new about it, but keeps a like that was made since it was read', async () => {
  const { feed, shorts, likes } = (await startApp(ACCOUNTS.sari)).newsfeedStore;
  await feed.getNewsFeedData({ tab: 'semua' });
  const read = shorts.newsfeedShortVideoList.map((short) => ({ ...short, has_liked: false, total_likes: 7 }));
  const { _id } = first(read);
  await likes.likeNewsfeed(_id);
  const { total_likes } = first(shorts.newsfeedShortVideoList);

  shorts.add(read);
  expect(shorts.newsfeedShortVideoList).toMatchObject([
    { _id, has_liked: true, total_likes },
    { total_likes: 7 },
    { total_likes: 7 },
  ]);
});

test('a second report of a post is refused in so many words', async () => {
  const { feed, postActions } = (await startApp(ACCOUNTS.sari)).newsfeedStore;
  const toasts = watchToasts();
  await feed.getNewsFeedData({ tab: 'artikel' });
  const { _id } = first(feed.newsfeedArticleListData);
  await postActions.reportNewsfeed(_id, { newsfeed_id: _id, type: 'spam' });
  await postActions.reportNewsfeed(_id, { newsfeed_id: _id, type: 'spam' });
  expect(toasts()).toEqual(['Konten telah dilaporkan', 'Anda sudah pernah melaporkan content ini']);
});

test('comments and replies keep the list and the counts in step with the back end', async () => {
  const { feed, openPost, comments, composer, commentActions } = (await startApp(ACCOUNTS.sari))
    .newsfeedStore;
  await feed.getNewsFeedData({ tab: 'artikel' });
  while (feed.pagers.artikel.hasMore) await feed.pagers.artikel.loadMore();
  const busy = feed.newsfeedArticleListData.filter(({ total_comments = 0 }) => total_comments > 8);
  const { _id, total_comments: before = 0 } = first(busy);
  await openPost.getNewsfeedDetails(_id);
  await comments.getNewsfeedComment(_id);
  await comments.pager.loadMore();
  const counts = () => [comments.newsfeedTotalComments, openPost.getNewsfeedDetailsResponse?.total_comments];
  expect(counts()).toEqual([before, before]);

  const body = { content: 'Halo', newsfeed_id: _id, parent_id: 0 as const, mentions: [] };
  await commentActions.sendCommentMessage(_id, body);
  const mine = first(comments.pager.items);
  composer.setCommentReplyDetails(mine);
  const sending = commentActions.sendCommentReplyMessage(_id, { ...body, type: 'sentence', mention: [] });
  composer.setCommentReplyDetails(first(comments.pager.items.slice(1)));
  await sending;
  const reply = first(first(comments.pager.items).replies);
  expect(counts()).toEqual([before + 2, before + 2]);

  composer.setCommentEditDetails({ data: reply, isReplyComment: true, parentId: mine._id });
  await commentActions.editCommentMessage(reply._id, { content: 'Hai', type: 'sentence', mentions: [] });
  expect(first(comments.pager.items).replies).toMatchObject([{ content: 'Hai', is_updated: true }]);
  expect((await commentActions.likeCommentMessage(reply._id, true)).status).toBe('fulfilled');

  composer.setCommentReplyDetails(mine);
  await commentActions.sendCommentReplyMessage(_id, { ...body, type: 'sentence', mention: [] });
  await commentActions.deleteCommentReplyMessage(reply._id, mine._id);
  expect(counts()).toEqual([before + 2, before + 2]);
  await commentActions.deleteCommentMessage(mine._id, _id);
  expect(counts()).toEqual([before, before]);
  await openPost.getNewsfeedDetails(_id);
  expect(counts()).toEqual([before, before]);

  const thread = first(comments.pager.items.filter(({ replies = [] }) => replies.length > 0));
  await sandbox.answer('DELETE ', null, { times: 1 });
  const deleting = commentActions.deleteCommentMessage(thread._id, _id);
  void comments.getNewsfeedComment('another post');
  await deleting;
  expect(openPost.getNewsfeedDetailsResponse?.total_comments).toBe(
    before - 1 - (thread.replies?.length ?? 0),
  );
});

test('a comment sent between two pages is counted once', async () => {
  const { feed, comments, commentActions } = (await startApp(ACCOUNTS.sari)).newsfeedStore;
  await feed.getNewsFeedData({ tab: 'artikel' });
  while (feed.pagers.artikel.hasMore) await feed.pagers.artikel.loadMore();
  const busy = feed.newsfeedArticleListData.filter(({ total_comments = 0 }) => total_comments > 8);
  const { _id, total_comments = 0 } = first(busy);
  await comments.getNewsfeedComment(_id);
  await commentActions.sendCommentMessage(_id, {
    content: 'Halo',
    newsfeed_id: _id,
    parent_id: 0,
    mentions: [],
  });
  expect(comments.pager.hasMore).toBe(true);
  await comments.pager.loadMore();
  expect(comments.newsfeedTotalComments).toBe(total_comments + 1);
});

test('a comment that arrived unnoticed is not sent again', async () => {
  const { newsfeedStore, authStore } = await startApp(ACCOUNTS.sari);
  const { feed, comments, commentActions } = newsfeedStore;
  await feed.getNewsFeedData({ tab: 'artikel' });
  const { _id } = first(feed.newsfeedArticleListData);
  await comments.getNewsfeedComment(_id);
  const body = { content: 'Halo', newsfeed_id: _id, parent_id: 0 as const, mentions: [] };
  const send = async () =>
    (await commentActions.sendCommentMessage(_id, { ...body, user_id: authStore.user?.id })).status;
  await sandbox.lose('/comments');
  expect(await send()).toBe('rejected');
  await sandbox.recover();
  expect(await send()).toBe('fulfilled');
  await comments.getNewsfeedComment(_id);
  expect(comments.pager.items.filter(({ content }) => content === 'Halo')).toHaveLength(1);
});

test('mention suggestions that arrive after the word was erased are dropped', async () => {
  const { composer } = (await startApp(ACCOUNTS.sari)).newsfeedStore;
  await composer.getUserSuggestions('dewi');
  expect(composer.userSuggestionsResponse).toMatchObject([{ user_name: 'dewi' }]);
  await Promise.all([composer.getUserSuggestions('ayu'), composer.getUserSuggestions('')]);
  expect(composer.userSuggestionsResponse).toBeNull();
});

describe('collections', () => {
  const entry = (id: number) => ({ id, name: 'A product' });

  async function openFirst({ userCollections, openCollection }: NewsfeedStore) {
    await userCollections.fetchUserCollection();
    const collection = first(userCollections.userCollectionData);
    await openCollection.getCollectionProduct(collection._id);
    return collection;
  }

  test('one is created, filled, edited and deleted in every list that is held', async () => {
    const { newsfeedStore } = await startApp(ACCOUNTS.dewi);
    const { collectionDraft, collectionEditor, userCollections, openCollection, feed } = newsfeedStore;
    const inFeed = () => [feed.newsfeedCollectionListData[0], feed.all.newsfeedAllCollectionList?.[0]];
    await feed.getNewsFeedData({ tab: 'collection' });
    await feed.getNewsFeedData({ tab: 'semua', fetchMore: true });
    collectionDraft.updateCreateCollectionData({ is_private: true, title: 'Abandoned' });
    collectionDraft.updateCreateCollectionData({
      is_private: false,
      title: 'Favorit',
      description: 'Andalan',
    });
    const { media_type, url, ...draft } = collectionDraft.createCollectionData;
    const products = [KNOWN.serum, KNOWN.cleanser, KNOWN.shades].map(entry);
    await collectionDraft.createNewCollection({ ...draft, products, cover: { media_type, url: '' } });
    const { _id } = await openFirst(newsfeedStore);
    const post = {
      object_id: _id,
      owner: { user_name: ACCOUNTS.dewi.user_name },
      collection: { title: 'Favorit' },
    };
    await waitFor(() => expect(inFeed()).toMatchObject([post, post]));

    await openCollection.removeCollectionProduct(_id, KNOWN.serum);
    expect(openCollection.collectionProdcutData).toMatchObject({
      total_products: 2,
      products: { length: 2 },
    });
    const held = () => [
      first(userCollections.userCollectionData),
      first(feed.newsfeedCollectionListData).collection,
    ];
    const holding = (length: number) => ({ total_products: length, products: { length } });
    expect(held()).toMatchObject([holding(2), holding(2)]);
    await openCollection.addProductToCollection(_id, { products });
    expect(held()).toMatchObject([holding(3), holding(3)]);

    await collectionEditor.updateCollectionDetails(_id, { is_private: true });
    await waitFor(() => expect(inFeed().map((first) => first?.object_id)).not.toContain(_id));
    await collectionEditor.editNewsfeedCollection(_id, { title: 'Terbaru', is_private: false });
    const edited = { title: 'Terbaru', description: 'Andalan', visibility_to: 'kivo' };
    expect(userCollections.userCollectionData).toMatchObject([edited]);
    await waitFor(() => expect(inFeed()).toMatchObject([{ collection: edited }, { collection: edited }]));

    // Her feed may be in front, and its rows must not move for a new title.
    await collectionEditor.editNewsfeedCollection(_id, { title: 'Terakhir', is_private: false });
    expect(feed.all.secondStageLoading).toBe(false);
    expect(inFeed()).toMatchObject([{ collection: { title: 'Terakhir' } }, {}]);

    await collectionEditor.deleteNewsfeedCollection(_id);
    expect([userCollections.userCollectionData, feed.newsfeedCollectionListData.length]).toEqual([[], 3]);
  });

  test('a change whose answer is lost is looked for in the collection', async () => {
    const { newsfeedStore, profileStore } = await startApp(ACCOUNTS.sari);
    const { collectionEditor: editor, openCollection: open } = newsfeedStore;
    const { collections } = profileStore;
    await collections.getUserAllCollectionData({ userId: ACCOUNTS.sari._id });
    const { _id } = await openFirst(newsfeedStore);
    const { id } = first(open.pager.items);
    const change = async () => [
      (await editor.updateCollectionDetails(_id, { is_private: true })).status,
      (await editor.updateCollectionFeature(_id, { is_featured: false })).status,
      (await open.addProductToCollection(_id, { products: [entry(KNOWN.shades)] })).status,
      (await open.removeCollectionProduct(_id, id)).status,
      (await collections.updateFeaturedProductData({ collections: [{ _id }] })).status,
    ];
    const methods = ['PUT', 'DELETE', 'POST'];
    for (const method of methods) await sandbox.fail(`${method} /api/public/collection/`);
    expect(await change()).toEqual(Array(5).fill('rejected'));
    await sandbox.recover();
    for (const method of methods) await sandbox.lose(`${method} /api/public/collection/`);
    expect(await change()).toEqual(Array(5).fill('fulfilled'));
  });

  test("a failed page loses nothing, and never leaves another collection's products", async () => {
    const { newsfeedStore } = await startApp(ACCOUNTS.linh);
    const { userCollections, openCollection } = newsfeedStore;
    await openFirst(newsfeedStore);
    await sandbox.fail('/api/public/collection', { status: 200 });
    await Promise.all([userCollections.pager.loadMore(), openCollection.pager.loadMore()]);
    expect(openCollection.collectionProdcutData).toMatchObject({
      total_products: 24,
      products: { length: 20 },
    });
    await openCollection.getCollectionProduct('another');
    expect(openCollection.collectionProdcutData).toBeNull();

    await sandbox.recover();
    await userCollections.pager.loadMore();
    expect(userCollections.userCollectionData).toHaveLength(12);
  });

  test('the next member sees nothing of the private ones', async () => {
    const store = await startApp(ACCOUNTS.sari);
    const { userCollections, openCollection, openPost } = store.newsfeedStore;
    await openFirst(store.newsfeedStore);
    await userCollections.pager.loadMore();
    const hidden = first(
      userCollections.pager.items.filter(({ visibility_to }) => visibility_to === 'private'),
    );
    await openPost.getNewsfeedDetails(hidden.newsfeed_id ?? '');
    expect(openPost.getNewsfeedDetailsResponse?.visibility_to).toBe('private');

    await store.authStore.logout();
    await signIn(store, ACCOUNTS.dewi);
    expect(userCollections).toMatchObject({ userCollectionData: null, userCollectionCount: null });
    expect([openCollection.collectionProdcutData, openPost.getNewsfeedDetailsResponse]).toEqual([null, null]);
    expect((await openPost.getNewsfeedDetails(hidden.newsfeed_id ?? '')).status).toBe('rejected');
  });
});

test("a profile's reviews, counts and collections agree", async () => {
  const { feeds, reviews, collections } = (await startApp(ACCOUNTS.sari)).profileStore;
  const userId = ACCOUNTS.sari._id;
  await feeds.getUserFeedCount(true, userId);
  await reviews.getProfileReviewData({ userId });
  await reviews.own.loadMore();
  const brandId = first(reviews.own.items).review?.product?.brand?.id;
  await reviews.getSpecificUserReviewData({ userId, filter: { 'product.brand.id': { $in: [brandId] } } });
  await collections.getUserFeaturedCollectionData({ userId });

  expect(feeds.getUserFeedCountResponse?.map(({ count }) => count)).toEqual([24, 14, 10, 0, 0]);
  expect(reviews.own.items).toHaveLength(14);
  expect(reviews.other.items).toEqual(
    reviews.own.items.filter(({ review }) => review?.product?.brand?.id === brandId).slice(0, 10),
  );
  expect(collections.getCollectionResponse).toHaveLength(2);
});

test('only its writer can delete a review, and no more than three collections are featured', async () => {
  const { newsfeedStore, profileStore } = await startApp(ACCOUNTS.sari);
  const { feed, postActions, openPost, userCollections, collectionEditor } = newsfeedStore;
  await feed.getNewsFeedData({ tab: 'review' });
  await profileStore.reviews.getProfileReviewData({ userId: ACCOUNTS.sari._id });
  const own = first(profileStore.reviews.own.items);
  expect((await postActions.deleteNewsfeed(first(feed.newsfeedReviewListData)._id)).status).toBe('rejected');
  await sandbox.lose('DELETE ', { times: 1 });
  expect((await postActions.deleteNewsfeed(own._id)).status).toBe('fulfilled');
  expect((await openPost.getNewsfeedDetails(own._id)).status).toBe('rejected');

  await userCollections.fetchUserCollection();
  for (const { _id } of userCollections.pager.items.slice(2, 4)) {
    await collectionEditor.updateCollectionFeature(_id, { is_featured: true });
  }
  expect(userCollections.pager.items.slice(0, 4).map(({ is_featured }) => is_featured)).toEqual([
    true,
    true,
    true,
    false,
  ]);
});
