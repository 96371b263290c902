import { knownProduct } from '@sandbox/data/catalog/products';
import { sandbox, startApp } from '@test/sandbox';
import { watchToasts } from '@test/toasts';

const JAKARTA = { latitude: -6.2441, longitude: 106.8009 };
const AT_SEA = { latitude: -20, longitude: 90 };

it('says that no store is near only once after each time that one was', async () => {
  const { availableStoreList: stores } = await startApp();
  const toasts = watchToasts();
  const seen = [];
  for (const position of [AT_SEA, JAKARTA, AT_SEA, AT_SEA]) {
    await stores.getStoreLocationPositionData(position);
    seen.push([stores.currentStore?.alias, toasts().length]);
  }
  expect(seen).toEqual([
    [undefined, 0],
    ['Kenanga Plaza', 0],
    [undefined, 1],
    [undefined, 1],
  ]);
});

it("a failure keeps a variant's stores, but never shows them for another variant", async () => {
  const { availability } = (await startApp()).availableStoreList;
  const { id, combinations } = knownProduct('shades');
  const ask = (index: number) =>
    availability.getAvailableStore(id, combinations[index]?._id, JAKARTA.latitude, JAKARTA.longitude);
  await ask(0);
  await sandbox.fail('/stores');
  await ask(0);
  expect(availability.getAvailableStoreResponse?.[0]).toMatchObject({ out_of_stock: false, distance: 0 });
  await ask(1);
  expect([availability.getAvailableStoreResponse, availability.noStoreExist]).toEqual([null, false]);
});

it('finds a store by its scanned code or by position, and fills its page', async () => {
  const { availableStoreList: stores, shopStore } = await startApp('vn');
  const onResult = jest.fn();
  await stores.getStoresNearMe({ latitude: 21.03, longitude: 105.81 }, true);
  expect(stores.currentStore?.city).toBe('Hà Nội');

  await stores.getStoreDetails({ filter: { id: '201' } }, onResult);
  await stores.getStoreDetails({ filter: { _id: 'a&b#c' } }, onResult);
  expect(onResult.mock.calls).toEqual([
    ['success', 'physical_store'],
    ['error', 'unknown'],
  ]);

  const { storePage: page } = shopStore;
  const id = stores.currentStore?._id ?? '';
  await Promise.all([
    page.fetchStoreBanners(id),
    page.fetchStorePromotion(id),
    page.fetchStoreJustLanded(id),
    page.fetchStoreBestSeller(id),
  ]);
  expect(page.storeBannersData?.offline_store_page).toHaveLength(2);
  expect(page.storePromotionData?.length).toBeGreaterThan(0);
  expect(
    [page.storeJustLandedData, page.storeBestSellerData].map((rules) => rules?.[0]?.products?.length),
  ).toEqual([10, 10]);
});

it('a barcode finds its product, or tells why not', async () => {
  const { scan } = (await startApp()).shopStore;
  const serum = knownProduct('serum');
  const results: unknown[] = [];
  const lookUp = (code: string) =>
    scan.getScanProductDetails(
      { filter: { 'combinations.ean_no': code } },
      ({ id }) => results.push(id),
      (reason) => results.push(reason),
    );
  await lookUp(serum.default_combination.ean_no);
  await lookUp('1&limit=1');
  await sandbox.drop('/v3/products');
  await lookUp('1');
  await sandbox.answer('/v3/products', null);
  await lookUp('1');

  expect(results).toEqual([serum.id, 'barcode_not_found', 'error', 'error']);
});
