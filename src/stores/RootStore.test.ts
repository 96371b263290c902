import type { Account } from '@sandbox/data/accounts';
import { KNOWN } from '@sandbox/data/catalog/knownProducts';
import { knownProduct } from '@sandbox/data/catalog/products';
import { addProduct } from '@test/bag';
import { ACCOUNTS, sandbox, signIn, startApp } from '@test/sandbox';
import { when } from 'mobx';
import { isRecord } from '@/utils/records';
import { openTopic } from './core/openTopics';
import { OtherProfile } from './profile/community/OtherProfile';
import { type RootStore, sharedTopics } from './RootStore';

const isTopic = (value: unknown): value is Record<string, unknown> =>
  isRecord(value) && value.constructor?.name !== 'Object' && !(value instanceof Promise);

/** Each topic that must start over at sign-out, by a name such as "shopStore.bag". */
function privateTopics(app: RootStore) {
  const shared = sharedTopics(app);
  return Object.entries(app).flatMap(([store, topics]) =>
    Object.entries(topics).flatMap(([topic, value]) =>
      isTopic(value) && value !== topics.root && !shared.includes(value)
        ? [{ name: `${store}.${topic}`, topic: value }]
        : [],
    ),
  );
}

const isPager = (value: unknown): value is Record<string, unknown> => isTopic(value) && 'hasMore' in value;

// Of another topic only the reference is held; the sandbox dates a tier's next evaluation from the clock.
const isLeftOut = (field: string, value: unknown) =>
  field === 're_evaluate_at' || (field !== '' && isTopic(value) && !isPager(value));

const privateData = (app: RootStore) =>
  Object.fromEntries(
    privateTopics(app).map(({ name, topic }) => [
      name,
      JSON.parse(JSON.stringify(topic, (field, value) => (isLeftOut(field, value) ? undefined : value))),
    ]),
  );

function publicData(app: RootStore) {
  const seen = new Set<unknown>([app, ...privateTopics(app).map(({ topic }) => topic)]);
  return JSON.stringify(Object.values(app), (_, value) =>
    isTopic(value) && (seen.has(value) || !seen.add(value)) ? undefined : value,
  );
}

/** Writes into each field that the member's visit left empty, so that no topic passes by being unused. */
function fillUnused(topic: Record<string, unknown>) {
  for (const [field, value] of Object.entries(topic)) {
    if (isPager(value)) fillUnused(value);
    else if (!value || (Array.isArray(value) && value.length === 0)) topic[field] = [{ left: 'behind' }];
  }
}

async function visitEverything(app: RootStore, { _id, user_name, market }: Account) {
  const { profileStore: profile, reviewStore: review, newsfeedStore: newsfeed, shopStore: shop } = app;
  const { checkoutStore: checkout, kivoTroviaStore: trovia, NotificationStore: notifications } = app;
  const search = { filter: { keyword: 'serum', types: ['add-review'] }, limit: 20 } as const;

  await addProduct(app, 'serum');
  await Promise.all([shop.bag.getCartData(), newsfeed.feed.getNewsFeedData({ tab: 'review' })]);
  await newsfeed.likes.likeNewsfeed(newsfeed.feed.newsfeedReviewListData[0]?._id ?? '');
  const outcomes = await Promise.all([
    profile.own.refresh(user_name),
    profile.addresses.getAllAddressData(),
    profile.orders.getMyOrderData(),
    profile.points.fetchKivoPointsHistory('pointHistory'),
    profile.invitationLists.getViaEmailInvitations(),
    profile.reviews.getProfileReviewData({ userId: _id }),
    review.recentlyBought.getUsersData(),
    review.recent.getReviewData('recent'),
    review.rails.getProductData('curated', market === 'vn'),
    review.rails.getProductData('love', market === 'vn'),
    review.curated.getCuratedProductData({ filter: { is_reviewed: true } }),
    newsfeed.userCollections.fetchUserCollection(),
    newsfeed.feed.getNewsFeedData({ tab: 'collection' }),
    shop.wishlist.getWishlistData(),
    shop.delivery.getCartShippingData(),
    shop.searchHistory.getRecentlySearched(),
    shop.search.fetchGlobalSearchSuggestions(search),
    shop.product.getDetailProductsV3Data({ slug: knownProduct('discounted', market).slug }),
    shop.homeProducts.getHomePageAllProductData(),
    checkout.cards.getCardSavedData(),
    checkout.payment.getPaymentMethodData(),
    notifications.pesanan.load({ notification_category: 'pesanan' }),
    notifications.preferences.getIPreferenceToggleData(),
    trovia.more.load({ sort: 'value_point' }),
    trovia.rewards.getAllPartnersVoucherData(),
  ]);
  expect(outcomes.filter(({ status }) => status !== 'fulfilled')).toEqual([]);
  await app.globalFilterStore.getGlobalSearchResult({ params: search });

  // A collection that she hides while the feed shows it, which then cannot be read without it.
  const products = [KNOWN.serum, KNOWN.cleanser, KNOWN.shades].map((id) => ({ id, name: 'A product' }));
  const created = await newsfeed.collectionDraft.createNewCollection({
    ...{ title: 'For my eyes only', description: 'Gifts', is_featured: false, is_private: false, products },
    cover: { media_type: 'image', url: '' },
  });
  await newsfeed.feed.getNewsFeedData({ tab: 'collection' });
  const id = created.status === 'fulfilled' ? created.data._id : '';
  await sandbox.fail('/newsfeeds');
  await newsfeed.collectionEditor.updateCollectionDetails(id, { is_private: true });
  await when(() => newsfeed.feed.pagers.collection.error !== null);
  await sandbox.recover();
}

async function signInAndSettle(app: RootStore, member: Account) {
  await signIn(app, member);
  await app.shopStore.counters.getCounterCartData();
  await when(() => !app.authStore.signIn.submitLogin);
}

test.each([
  { first: ACCOUNTS.sari, next: ACCOUNTS.dewi },
  { first: ACCOUNTS.linh, next: ACCOUNTS.mai },
])(
  'no store holds anything of $first.user_name once $next.user_name has signed in',
  async ({ first, next }) => {
    const untouched = await startApp(next.market);
    await signInAndSettle(untouched, next);
    const expected = privateData(untouched);

    const app = await startApp(first.market);
    await signInAndSettle(app, first);
    await visitEverything(app, first);
    const traces = [
      ...[first.email, first.phone_no, `${app.authStore.token}`, `${app.authStore.ssoToken}`],
      ...['For my eyes only', '"id_wishlist"', '"is_wishlist":true', '"has_liked":true'],
      '"is_reviewed":false,"is_verified_purchase"',
    ];
    // Her own page as others see it, below the one in front.
    const covered = new OtherProfile();
    openTopic(covered);
    await covered.collections.getUserAllCollectionData({ userId: first._id }, true);
    expect(covered.collections.getAllCollectionOtherResponse).not.toBeNull();
    const tracesHeld = () => traces.filter((trace) => publicData(app).includes(trace));
    expect(tracesHeld()).toEqual(traces);

    // Her last two requests, a private and a public one, are answered only when the next member is in.
    const lateAnswer = (match: string, data: unknown) =>
      sandbox.fault({ match, hold: true, times: 1, status: 200, body: { success: true, data } });
    await lateAnswer('/me/addresses', [{ _id: 'hers' }]);
    await lateAnswer('is_bundle_pack', [{ _id: 'pack', is_wishlist: true }]);
    const late = [app.profileStore.addresses.getAllAddressData(), app.shopStore.shelves.getValuePackData()];
    await Promise.all([sandbox.received('/me/addresses', 2), sandbox.received('is_bundle_pack')]);
    for (const { topic } of privateTopics(app)) fillUnused(topic);

    await app.authStore.logout();
    await signInAndSettle(app, next);
    await sandbox.release();
    await Promise.all(late);

    expect(privateData(app)).toEqual(expected);
    expect(tracesHeld()).toEqual([]);
    expect(covered.collections.getAllCollectionOtherResponse).toBeNull();
    // The other tabs stay mounted, so what is public must still be there, and still page by its own query.
    expect(app.shopStore.shelves.getValuePackResponse).toEqual([{ _id: 'pack' }]);
    expect(app.reviewStore.curated.pager.query).toEqual({ filter: { is_reviewed: true } });
    expect(app.reviewStore.recent.getReviewRecentResponse?.[0]).toHaveProperty('is_verified_purchase');
  },
);

test('a change of market leaves nothing of the former one', async () => {
  const app = await startApp(ACCOUNTS.sari);
  await app.reviewStore.experts.rail.load();
  await visitEverything(app, ACCOUNTS.sari);
  expect(publicData(app)).toMatch(/Rp ?\d/);
  await app.authStore.setCountry('VN');
  expect(publicData(app)).not.toMatch(/Rp ?\d/);
  expect(app.reviewStore.experts.rail.loaded).toBe(false);

  // The badges of the header are on every page, and none of them asks for their counts.
  const { counters } = app.shopStore;
  await when(() => counters.cartCount === 0 && counters.getCounterNotificationResponse !== null);
});
