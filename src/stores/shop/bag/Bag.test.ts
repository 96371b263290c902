import type { KnownProduct } from '@sandbox/data/catalog/knownProducts';
import { KNOWN } from '@sandbox/data/catalog/knownProducts';
import { knownProduct } from '@sandbox/data/catalog/products';
import { addProduct, linesOf, startWithBag } from '@test/bag';
import { ACCOUNTS, restartApp, sandbox } from '@test/sandbox';
import { hideLastToast, watchToasts } from '@test/toasts';
import { when } from 'mobx';
import { t } from '@/i18n';
import { cartService } from '@/services/cart';

const FETCH = 'GET /user/me/carts?filter';
const lineOf = (name: KnownProduct) => ({
  id: KNOWN[name],
  combination_id: knownProduct(name).default_combination._id,
  quantity: 1,
});

test('a change from the bag refetches the totals, the counter and the gifts before its spinner ends', async () => {
  const app = await startWithBag(ACCOUNTS.sari, 'serum', 'pack');
  const { bag, counters, bagOffers } = app.shopStore;

  await sandbox.hold(FETCH);
  const changing = bag.updateCartData({
    data: { action: 'plus', product: lineOf('serum') },
    refetchCart: true,
  });
  await when(() => bag.isUpdatingCart);
  expect([bag.updateCartLoading, bag.getCartLoading]).toEqual([true, false]);
  await sandbox.release();
  await changing;

  expect(bag.getCartResponse?.total_amount_after_discount).toBe(480_000);
  expect((await sandbox.requests('POST /user/me/carts')).at(-1)?.body).toMatchObject({ id: bag.savedCartId });
  await when(() => counters.getCounterCartResponse === 3 && bagOffers.getGiftWithPurchaseResponse !== null);
});

test.each<[KnownProduct, string]>([
  ['preOrder', 'CONFLICT_PRODUCT_TYPE_MESSAGE'],
  ['egift', 'Egift products cannot be purchased with normal products'],
])('adding a %s product asks the caller, and once confirmed replaces the bag', async (name, message) => {
  const toasts = watchToasts();
  const app = await startWithBag(ACCOUNTS.sari, 'serum');
  const showProductConfirmation = jest.fn();

  await addProduct(app, name, { showProductConfirmation });
  expect(showProductConfirmation).toHaveBeenCalledTimes(1);
  expect(app.shopStore.bag.cartErrorMessage).toBe(t(message));
  expect(toasts()).toEqual([]);

  await addProduct(app, name, { isConfirmModal: true, source: 'BagScreen' });
  expect(linesOf(app)).toEqual([[KNOWN[name], 1]]);
});

test('an unanswered change says so, keeps the lines and refetches when the toast hides', async () => {
  const toasts = watchToasts();
  const app = await startWithBag(ACCOUNTS.sari, 'serum');
  await sandbox.drop('POST /user/me/carts');
  const cb = jest.fn();

  await addProduct(app, 'cleanser', { cb });
  expect(toasts()).toEqual(['Network Error']);
  expect(cb).not.toHaveBeenCalled();
  hideLastToast();
  await sandbox.received(FETCH, 2);
  expect(linesOf(app)).toEqual([[KNOWN.serum, 1]]);
});

test('a change whose answer gets lost is found in the bag, and so is a selection', async () => {
  const toasts = watchToasts();
  const app = await startWithBag(ACCOUNTS.sari, 'serum');
  const { bag, bagSelection, counters } = app.shopStore;
  await counters.getCounterCartData();

  await sandbox.lose('POST /user/me/carts');
  const cb = jest.fn();
  await addProduct(app, 'cleanser', { cb });
  expect(cb).toHaveBeenCalled();
  await when(() => counters.getCounterCartResponse === 2);

  await bag.getCartData();
  for (const updatedData of bag.getCartResponse?.products?.slice(0, 1) ?? []) {
    await bagSelection.selectProductCartData({ updatedData });
  }
  expect(linesOf(app)).toEqual([[KNOWN.cleanser, 1]]);

  await sandbox.lose('DELETE /carts/products');
  const { status } = await bag.updateCartProductData({ data: { products: [lineOf('cleanser')] } });
  expect(status).toBe('fulfilled');
  expect(toasts()).toEqual([]);
});

test('an add that never arrived does not pass for made because another one did meanwhile', async () => {
  const app = await startWithBag(ACCOUNTS.sari, 'serum');
  await sandbox.hold('POST /user/me/carts', { times: 1 });
  const other = addProduct(app, 'cleanser');
  await sandbox.received('POST /user/me/carts', 2);
  await sandbox.drop('POST /user/me/carts', { times: 1 });
  await sandbox.hold(FETCH, { times: 1 });
  const lost = addProduct(app, 'serum');
  await sandbox.received(FETCH, 2);
  await sandbox.release();
  expect([(await other).status, (await lost).status]).toEqual(['fulfilled', 'rejected']);
});

test('a lost answer is found on the first add of a launch, and when the number of units stays as it was', async () => {
  await startWithBag(ACCOUNTS.sari, 'serum');
  const app = await restartApp();
  await sandbox.lose('POST /user/me/carts', { times: 1 });
  expect((await addProduct(app, 'serum')).status).toBe('fulfilled');
  await app.shopStore.bag.getCartData();
  expect(linesOf(app)).toEqual([[KNOWN.serum, 2]]);

  await addProduct(app, 'preOrder', { isConfirmModal: true });
  await sandbox.lose('POST /user/me/carts', { times: 1 });
  expect((await addProduct(app, 'egift', { isConfirmModal: true })).status).toBe('fulfilled');
  await app.shopStore.bag.getCartData();
  expect(linesOf(app)).toEqual([[KNOWN.egift, 1]]);
});

test('a deletion whose answer gets lost is found, though the bag had not been read before it', async () => {
  await startWithBag(ACCOUNTS.sari, 'serum');
  const { bag } = (await restartApp()).shopStore;
  await sandbox.lose('DELETE /carts/products');
  const { status } = await bag.updateCartProductData({ data: { products: [lineOf('serum')] } });
  expect(status).toBe('fulfilled');
});

test('an add that nobody could tell of is looked for before it is sent again, until the bag has shown it', async () => {
  const app = await startWithBag(ACCOUNTS.sari, 'serum');
  const { bag } = app.shopStore;
  await sandbox.lose('POST /user/me/carts', { times: 1 });
  await sandbox.fail(FETCH, { times: 1 });
  const tries = [await addProduct(app, 'serum'), await addProduct(app, 'serum')];
  expect(tries.map(({ status }) => status)).toEqual(['rejected', 'fulfilled']);
  await bag.getCartData();
  expect(linesOf(app)).toEqual([[KNOWN.serum, 2]]);

  await sandbox.lose('POST /user/me/carts', { times: 1 });
  await sandbox.fail(FETCH, { times: 1 });
  await addProduct(app, 'serum');
  await bag.getCartData({ source: 'BagScreen' });
  await addProduct(app, 'serum');
  await bag.getCartData();
  expect(linesOf(app)).toEqual([[KNOWN.serum, 4]]);
});

test('an add that the service makes only after its gateway gave up is not made again by the next tap', async () => {
  const app = await startWithBag(ACCOUNTS.sari, 'serum');
  await sandbox.fail('POST /user/me/carts', { status: 504, times: 1 });
  expect((await addProduct(app, 'serum')).status).toBe('rejected');
  await cartService.updateCart({ data: { action: 'add', product: lineOf('serum') } });

  for (const quantity of [2, 3]) {
    expect((await addProduct(app, 'serum')).status).toBe('fulfilled');
    await app.shopStore.bag.getCartData();
    expect(linesOf(app)).toEqual([[KNOWN.serum, quantity]]);
  }
});

test('in the bag, a step that nobody could tell of swallows neither the opposite one nor one from the reloaded bag', async () => {
  const toasts = watchToasts();
  const app = await startWithBag(ACCOUNTS.sari, 'serum', 'serum');
  const { bag } = app.shopStore;
  const step = (action: 'plus' | 'minus') =>
    bag.updateCartData({ data: { action, product: lineOf('serum') }, refetchCart: true });
  const loseStep = async () => {
    await sandbox.lose('POST /user/me/carts', { times: 1 });
    await sandbox.fail(FETCH, { times: 1 });
    expect((await step('plus')).status).toBe('rejected');
  };

  await loseStep();
  await step('minus');
  expect(linesOf(app)).toEqual([[KNOWN.serum, 2]]);

  await loseStep();
  hideLastToast();
  await when(() => bag.getCartResponse?.products?.[0]?.quantity === 3);
  await step('plus');
  expect(linesOf(app)).toEqual([[KNOWN.serum, 4]]);
  expect(toasts()).toEqual(['Network Error', 'Network Error']);
});

test('the first add of a launch waits for no reading of the bag, and is not told as made by what lay there', async () => {
  await startWithBag(ACCOUNTS.sari, 'serum');
  const app = await restartApp();
  await app.shopStore.counters.getCounterCartData();
  await sandbox.drop('POST /user/me/carts', { times: 1 });
  expect((await addProduct(app, 'serum')).status).toBe('rejected');

  const next = await restartApp();
  await sandbox.hold(FETCH);
  expect((await addProduct(next, 'serum')).status).toBe('fulfilled');
  expect(linesOf(next)).toEqual([[KNOWN.serum, 2]]);
});

test.each([
  [ACCOUNTS.sari, () => 'Sorry, you can only buy 2 item for this product at this price'],
  [ACCOUNTS.linh, () => t('ERROR_MSG_MAXIMUM_FLASH_SALE').replace('%s', '2')],
])('the flash-sale limit is told in the language of the market (%#)', async (account, text) => {
  const toasts = watchToasts();
  await sandbox.command('carts/flash-sale', { ...lineOf('serum'), market: account.market });
  const app = await startWithBag(account, 'serum', 'serum', 'serum');
  expect(toasts()).toEqual([text()]);
  expect(linesOf(app)).toEqual([[KNOWN.serum, 2]]);
});

test('a superseded fetch ends only once the newest cart is held', async () => {
  const app = await startWithBag(ACCOUNTS.sari, 'serum');
  const { bag } = app.shopStore;
  await addProduct(app, 'cleanser');
  await sandbox.fault({ match: FETCH, delayMs: 100 });

  const first = bag.getCartData();
  await sandbox.received(FETCH, 2);
  void bag.getCartData({ isFromUpdate: true });
  await first;
  expect(linesOf(app)).toHaveLength(2);
  expect(bag.getCartLoading).toBe(false);
});

test('ticking moves a line out of the totals; a failed select-all or removal changes nothing', async () => {
  const app = await startWithBag(ACCOUNTS.sari, 'serum', 'cleanser');
  const { bag, bagSelection } = app.shopStore;
  for (const updatedData of bag.getCartResponse?.products?.slice(0, 1) ?? []) {
    await bagSelection.selectProductCartData({ updatedData });
  }
  expect(bag.getCartResponse?.total_amount).toBe(50_000);

  await sandbox.fail('/select-product');
  const toggling = bagSelection.toggleSelectAllCartItem();
  expect(bagSelection.selectAllCartItem).toBe(true);
  await toggling;
  expect(bagSelection.selectAllCartItem).toBe(false);

  await sandbox.fail('DELETE /carts/products');
  const callback = jest.fn();
  await bag.updateCartProductData({ data: { products: [lineOf('cleanser')], action: 'delete' }, callback });
  expect(callback).not.toHaveBeenCalled();
  expect([bag.getCartLoading, bag.updateCartLoading]).toEqual([false, false]);
  expect(linesOf(app)).toEqual([[KNOWN.cleanser, 1]]);
});

test('delivery lists the regular option first, with the lines a courier cannot take; a failure leaves none', async () => {
  const { delivery } = (await startWithBag(ACCOUNTS.sari, 'serum', 'dangerous')).shopStore;
  await delivery.getCartShippingData();
  expect(delivery.mappedCartShippingList?.map(({ type }) => type)).toEqual([
    'regular',
    'express_grab',
    'instant_grab',
  ]);
  expect(
    delivery.mappedNonInstantList?.map((entry) => entry.unavailable_products.map(({ id }) => id)),
  ).toEqual([[], [KNOWN.dangerous], [KNOWN.dangerous]]);

  for (const status of [500, 404]) {
    const done = jest.fn();
    await sandbox.fail('/shippings', { status });
    await delivery.getCartShippingData(done);
    expect(delivery).toMatchObject({
      getCartShippingResponse: null,
      mappedCartShippingList: null,
      mappedNonInstantList: [],
      hasFailed: status === 500,
    });
    expect(done).toHaveBeenCalledTimes(1);
  }
});

test('stores that hold the whole bag come first, and none is offered that was judged by another bag', async () => {
  const { bag, pickupStores } = (await startWithBag(ACCOUNTS.sari, 'serum', 'shades')).shopStore;
  await pickupStores.getCartStoresData({ latitude: -6.1874, longitude: 106.7392 });

  const stores = pickupStores.getCartStoresResponse ?? [];
  expect(stores[0]).toMatchObject({
    alias: 'Grand Cempaka',
    products: [],
    calculatedDistance: expect.closeTo(9.1, 0),
  });
  expect(stores.find((store) => store.is_out_of_stock)).toMatchObject({
    calculatedDistance: 0,
    products: [{ id_product: KNOWN.shades }],
  });
  expect(pickupStores).toMatchObject({
    isItemExistInStore: true,
    getMappedConditonStoreList: { hasItemInSameStore: true },
  });

  await bag.updateCartProductData({ data: { products: [lineOf('shades')] } });
  await sandbox.fail('/carts/stores');
  await pickupStores.getCartStoresData();
  expect(pickupStores.getCartStoresResponse).toBeNull();
});
