import type { Market } from '@sandbox/data/accounts';
import { KNOWN, type KnownProduct } from '@sandbox/data/catalog/knownProducts';
import { knownProduct } from '@sandbox/data/catalog/products';
import { addProduct, linesOf, startWithBag } from '@test/bag';
import { ACCOUNTS, restartApp, sandbox, signIn, startApp } from '@test/sandbox';
import { hideLastToast, watchToasts } from '@test/toasts';
import { when } from 'mobx';
import { keyValueStore } from '@/platform/keyValueStore';
import type { RootStore } from '@/stores/RootStore';
import type { CartAction } from '@/types/cart';
import { valueAt } from '@/utils/records';

const CHANGE = 'POST /user/me/carts';
const serum = { id: KNOWN.serum, combination_id: knownProduct('serum').default_combination._id };

const changeSerum = ({ shopStore }: RootStore, action: CartAction, quantity = 1) =>
  shopStore.bag.updateCartData({ data: { action, product: { ...serum, quantity } }, refetchCart: true });

const storedKeys = () =>
  Promise.all(['notAuthenticatedCart', 'bagListTemp'].map((key) => keyValueStore.getItem(key)));

const postedIds = async () =>
  (await sandbox.requests(CHANGE)).map(({ body }) => valueAt(body, 'product', 'id'));

test('lines, their order, the total and the counter survive a restart', async () => {
  const before = await startWithBag('id', 'serum', 'discounted', 'serum');
  await changeSerum(before, 'replace', 5);
  await changeSerum(before, 'minus');

  const app = await restartApp();
  await app.shopStore.bag.getCartData();
  expect(linesOf(app)).toEqual([
    [KNOWN.serum, 4],
    [KNOWN.discounted, 1],
  ]);
  expect(app.shopStore.bag.getCartResponse?.total_amount_after_discount).toBe(750_000);
  expect(app.shopStore.counters.getCounterCartResponse).toBe(5);

  await app.shopStore.bag.updateCartProductData({ data: { products: [serum] } });
  expect(linesOf(app)).toEqual([[KNOWN.discounted, 1]]);
  expect(app.shopStore.counters.getCounterCartResponse).toBe(1);
});

test('a guest’s bag follows her to another market, at its prices and without what it does not sell', async () => {
  const app = await startWithBag('id', 'serum', 'indonesiaOnly');
  const { bag } = app.shopStore;
  const prices = () => bag.getCartResponse?.products?.map(({ detail }) => detail.combination?.price);
  const priceIn = (market: Market, name: KnownProduct) =>
    knownProduct(name, market).default_combination.price;

  await app.authStore.setCountry('VN');
  await sandbox.drop('GET /v3/products?');
  await bag.getCartData();
  expect(bag.getCartResponse).toBeNull();
  expect(bag.getCartError).not.toBeNull();

  await sandbox.recover();
  await bag.getCartData();
  expect(prices()).toEqual([priceIn('vn', 'serum'), undefined]);
  expect(bag.getCartResponse?.total_amount_after_discount).toBe(priceIn('vn', 'serum'));

  await app.authStore.setCountry('ID');
  const restarted = await restartApp();
  await restarted.shopStore.bag.getCartData();
  expect(linesOf(restarted)).toEqual([
    [KNOWN.serum, 1],
    [KNOWN.indonesiaOnly, 1],
  ]);
  expect(restarted.shopStore.bag.getCartResponse?.total_amount_after_discount).toBe(
    priceIn('id', 'serum') + priceIn('id', 'indonesiaOnly'),
  );
});

test('a variant that another market does not sell is sold out there, and shown as no other', async () => {
  const { authStore, shopStore } = await startWithBag('id', 'serum');
  await authStore.setCountry('VN');
  const { default_combination } = knownProduct('cleanser', 'vn');
  const combinations = [default_combination];
  const sold = { ...knownProduct('serum', 'vn'), combinations, default_combination };
  await sandbox.answer('GET /v3/products?', [sold]);
  await shopStore.bag.getCartData();
  const [line] = shopStore.bag.getCartResponse?.products ?? [];
  expect([line?.is_available, line?.detail.combination]).toEqual([false, undefined]);
});

test('a pack is added again with the same members, and refused with others', async () => {
  const app = await startApp('id');
  const toasts = watchToasts();
  const added = jest.fn();
  for (const shade of [0, 0, 1]) {
    const lipstick = { id: KNOWN.shades, combination_id: knownProduct('shades').combinations[shade]?._id };
    const pack = [serum, lipstick].map((member) => ({ ...member, quantity: 1 }));
    await addProduct(app, 'packWithChoice', {
      isBundleCombination: true,
      pack,
      cb: added,
      source: 'BagScreen',
    });
  }
  expect(linesOf(app)).toEqual([[KNOWN.packWithChoice, 2]]);
  expect(added).toHaveBeenCalledTimes(2);
  expect(toasts()).toEqual(['PACK_ALREADY_IN_BAG']);
});

test('an add before the stored lines are read keeps them, and unreadable storage is an empty bag', async () => {
  await keyValueStore.setItem('notAuthenticatedCart', '{broken');
  await startWithBag('id', 'serum');

  const app = await restartApp();
  await addProduct(app, 'cleanser', { source: 'BagScreen' });
  expect(linesOf(app)).toEqual([
    [KNOWN.serum, 1],
    [KNOWN.cleanser, 1],
  ]);
});

test('a failed read loses no line, nor does a product that was never stored with it', async () => {
  await startWithBag('id', 'serum', 'cleanser');
  await keyValueStore.removeItem('bagListTemp');
  const app = await restartApp();
  jest.spyOn(keyValueStore, 'getItem').mockRejectedValueOnce(new Error('The database is locked'));
  await app.shopStore.bag.getCartData();
  expect(linesOf(app)).toEqual([
    [KNOWN.serum, 1],
    [KNOWN.cleanser, 1],
  ]);
  expect(app.shopStore.bag.getCartResponse?.total_amount_after_discount).toBeGreaterThan(0);
});

test('after sign-in each line is posted once, in order, even by overlapping fetches', async () => {
  const toasts = watchToasts();
  const app = await startWithBag('id', 'serum', 'soldOut', 'cleanser', 'serum');
  await signIn(app, ACCOUNTS.sari);

  await sandbox.hold(CHANGE);
  const first = app.shopStore.bag.getCartData();
  await sandbox.received(CHANGE);
  await app.shopStore.bag.getCartData();
  expect(app.shopStore.bag.getCartLoading).toBe(true);
  await sandbox.release();
  await first;

  expect(await postedIds()).toEqual([KNOWN.serum, KNOWN.soldOut, KNOWN.cleanser]);
  expect(toasts()).toEqual(['Stok tidak mencukupi']);
  expect(linesOf(app)).toEqual([
    [KNOWN.serum, 2],
    [KNOWN.cleanser, 1],
  ]);
  expect(await storedKeys()).toEqual([null, null]);
  await when(() => app.shopStore.counters.getCounterCartResponse === 3);
});

test('a guest who asks for more pieces than the shop sells keeps one, and hears of the limit', async () => {
  const toasts = watchToasts();
  const app = await startWithBag('id', 'serum');
  await changeSerum(app, 'replace', 4);
  await sandbox.command('carts/flash-sale', { combination_id: serum.combination_id, max_item: 2 });
  await signIn(app, ACCOUNTS.sari);
  await app.shopStore.bag.getCartData();
  expect(linesOf(app)).toEqual([[KNOWN.serum, 1]]);
  expect(toasts()).toEqual([expect.stringContaining('you can only buy 2')]);
});

test.each([
  ['gets no answer', () => sandbox.drop(CHANGE)],
  ['meets a broken service', () => sandbox.fail(CHANGE, { status: 503 })],
])(
  'a line that %s waits for a later fetch, across a restart, and is not retried in a loop',
  async (_, breakService) => {
    watchToasts();
    await startWithBag('id', 'serum');
    const app = await startApp(ACCOUNTS.sari);
    await breakService();
    await app.shopStore.bag.getCartData();
    hideLastToast();
    await when(() => !app.shopStore.bag.isUpdatingCart);
    expect(app.shopStore.bag.getCartLoading).toBe(false);
    expect(await postedIds()).toHaveLength(1);

    await sandbox.recover();
    const later = await restartApp();
    await later.shopStore.bag.getCartData();
    expect(linesOf(later)).toEqual([[KNOWN.serum, 1]]);
    expect(await storedKeys()).toEqual([null, null]);
  },
);

test('a line that may have moved in is looked for before the next move, also from the bag’s page', async () => {
  watchToasts();
  const app = await startWithBag('id', 'serum');
  await signIn(app, ACCOUNTS.sari);
  await sandbox.fault({ match: CHANGE, hold: true, lose: true, times: 1 });
  const moving = app.shopStore.bag.getCartData({ source: 'BagScreen' });
  await sandbox.received(CHANGE);
  await sandbox.fail('GET /user/me/carts?filter', { times: 1 });
  await sandbox.release();
  await moving;

  await app.shopStore.bag.getCartData({ source: 'BagScreen' });
  expect(linesOf(app)).toEqual([[KNOWN.serum, 1]]);
  expect(await storedKeys()).toEqual([null, null]);
});

test('a sign-out during the move leaves the unsent lines as they were', async () => {
  const app = await startWithBag('id', 'serum', 'cleanser');
  await signIn(app, ACCOUNTS.sari);
  await sandbox.hold(CHANGE);
  const moving = app.shopStore.bag.getCartData();
  await sandbox.received(CHANGE);
  await app.authStore.logout();
  await sandbox.release();
  await moving;

  await app.shopStore.bag.getCartData();
  expect(linesOf(app)).toEqual([
    [KNOWN.serum, 1],
    [KNOWN.cleanser, 1],
  ]);
  expect(app.shopStore.bag.getCartLoading).toBe(false);
});
