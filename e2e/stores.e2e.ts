/*
 * Drives the app's store features through a browser page: the list of stores, one store's page,
 * the store picker, the code scanner and the stores that hold a product. Each test launches with a
 * member or a guest and with what the phone answers, opens a route, then checks visible controls,
 * routes or recorded requests. The sandbox plays the server, and its failures, fixed answers and
 * holds must be set before the request they are meant to catch. Waiting for that request to arrive
 * keeps the next step from running ahead of it.
 */
import type { Page } from '@playwright/test';
import { knownProduct } from '@sandbox/data/catalog/products';
import type { App } from './support/App';
import { ACCOUNTS, expect, test } from './support/test';

const { sari, linh } = ACCOUNTS;

/**
 * Screens lower in the stack stay mounted, so without the filter a second, hidden search box could
 * match and `fill` would refuse to choose.
 */
const search = (page: Page) => page.getByRole('searchbox').filter({ visible: true });
const barcodeOf = (name: 'serum' | 'egift') => knownProduct(name, 'id').combinations[0]?.ean_no ?? '';

/**
 * Enter goes to whatever has the focus, which `fill` leaves in the field. `fill` also waits until
 * the field is editable, so a scan cannot start while an alert locks it.
 */
async function scan(page: Page, code: string) {
  await page.getByLabel('Code to scan').fill(code);
  await page.keyboard.press('Enter');
}

const openScanner = (app: App) => app.open('ScanProductScreen');

test('Our Store lists the nearest first, searches and gives directions', async ({ app, page }) => {
  await app.launch();
  await app.open('OurStoreScreen');
  await expect(app.button(/^Jakarta Pusat\s*1 Store$/)).toHaveAttribute('aria-expanded', 'true');
  await expect(app.button(/^Tavrine Grand Cempaka/)).toContainText('0.24 km');
  // The city opened before closes, which moves a store or another city under the second tap.
  for (const city of [/^Jakarta Selatan/, /^Jakarta Barat/]) {
    // Two taps on a plain toggle would end with the city closed, so the expanded state shows that
    // the second one did no harm.
    await app.button(city).dblclick({ delay: 50 });
    await expect(app.button(city)).toHaveAttribute('aria-expanded', 'true');
  }
  // A second tap that landed on a store would have opened it and shown this button.
  await expect(app.button('Directions')).toHaveCount(0);

  await search(page).fill('atlantis');
  await expect(app.text(/kata kunci "atlantis" tidak ditemukan$/)).toBeVisible();
  // Matches by city and in any case: the store found below has no "Bandung" in its name.
  await search(page).fill('BANDUNG');
  await expect(app.button(/^Jakarta/)).toHaveCount(0);
  await app.button(/^Tavrine Dago/).click();
  await expect(app.text('10:00-22:00')).toBeVisible();
  await app.button('Directions').click();
  await expect.poll(async () => JSON.stringify(await app.sent('link'))).toContain('latlng=-6.8892,107.6133');
});

test('in Vietnam it is a tab, and lists without distances when the location is refused', async ({ app }) => {
  await app.launch(linh, { answers: { permissions: { location: 'blocked' } } });
  await app.button(/^Cửa Hàng$/i).click();
  await expect(app.button(/^Hồ Chí Minh\s*4 Cửa hàng$/)).toBeVisible();
  await expect(app.button(/^Tavrine Hoa Sứ/)).not.toContainText('km');
});

test('the pop-up leads to the store, and the picker to another that shows nothing of the first', async ({
  app,
  page,
  sandbox,
}) => {
  await sandbox.serveOverlayBanners(true);
  await app.launch();
  await app.button('Close').click();
  await app.button(/^Lihat selengkapnya$/i).click();
  await app.expectRoute('TavrineStoreScreen');
  await expect(app.button(/Tavrine Grand Cempaka$/)).toBeVisible();
  await expect(app.text('Promotion for you today')).toBeVisible();
  await expect(page.getByTestId('carousel').filter({ visible: true })).toBeVisible();

  // Set only once the first store's promotion is on show, so the single failure is left for the
  // next store. Going back to the first one later loads its vouchers normally.
  await sandbox.fail('GET /api/cart/vouchers/stores', { times: 1 });
  await app.button(/^Halo!/).click();
  await expect(app.button(/^Tavrine Grand Cempaka/)).toContainText('240 m');
  await search(page).fill('kenanga');
  await app.button(/^Tavrine Kenanga Plaza/).click();
  await expect(app.button(/Tavrine Kenanga Plaza$/)).toBeVisible();
  // Waits for the second store's own content; otherwise the absence checked next could merely mean
  // that the page was still loading.
  await expect(
    page.getByRole('heading', { name: /Best Seller|Terlaris/i }).filter({ visible: true }),
  ).toBeVisible();
  await expect(app.text('Promotion for you today')).toHaveCount(0);

  await app.button(/^Halo!/).click();
  await app.button(/^Tavrine Grand Cempaka.*240 m/).click();
  await app.button(/^DISKON GLOWING/).click();
  await app.expectRoute('LoginScreen');
});

test('a picked store stays on its page where none is near, and the home’s card opens the one it names', async ({
  app,
  page,
  sandbox,
}) => {
  const pickKenanga = async () => {
    await app.open('SelectStoreScreen');
    await search(page).fill('kenanga');
    await app.button(/^Tavrine Kenanga Plaza/).click();
    await app.expectRoute('ShopScreen');
  };

  // Must precede the launch, as the app asks for the nearest store by itself. The pick then waits
  // for that request.
  await sandbox.answer('/stores/me/nearest', []);
  await app.launch();
  await sandbox.received('/stores/me/nearest');
  await pickKenanga();
  await app.open('TavrineStoreScreen');
  // Leaving and returning must not replace the picked store, which is checked after the way
  // through the picker and back.
  await app.putAway();
  await app.comeBack();
  await app.button(/^Halo!/).click();
  await app.expectRoute('SelectStoreScreen');
  await app.receive('back', undefined);
  await expect(app.button(/Tavrine Kenanga Plaza$/)).toBeVisible();

  // Lifts the empty answer, so that after the restart the card names Grand Cempaka while Kenanga
  // is picked. "Claim now" must follow the card, not the pick.
  await sandbox.recover();
  await app.restart();
  await expect(page.getByRole('heading', { name: 'Tavrine Grand Cempaka' })).toBeVisible();
  await pickKenanga();
  await app.button('Claim now').click();
  await expect(app.button(/Tavrine Grand Cempaka$/)).toBeVisible();
});

test('without a store the page opens the picker, and a member gets the QR of a voucher', async ({
  app,
  page,
}) => {
  await app.launch(linh, { answers: { permissions: { location: 'blocked' } } });
  await app.open('TavrineStoreScreen');
  await app.expectRoute('SelectStoreScreen');
  // Back has to skip the store page, which without a store would open the picker again.
  await app.receive('back', undefined);
  await app.expectRoute('ShopScreen');

  await app.open('TavrineStoreScreen');
  await app.button(/^Tavrine Hoa Sứ/).click();
  await app.button(/^GIẢM 10%/).click();
  await expect(page.getByRole('img', { name: 'QR: GLOW10' })).toBeVisible();
});

test('the sections of a store show however late they are, and stay while she tries again', async ({
  app,
  page,
  sandbox,
}) => {
  const VOUCHERS = '/api/cart/vouchers/stores';
  const rail = app.text('Just Landed');
  // Does nothing until a voucher request is caught; from then on it aborts the latest one.
  let loseVouchers = () => Promise.resolve();
  // Installed before the app loads, so that the page's timers run on this clock and six seconds
  // can pass at once.
  await page.clock.install();
  // The handler neither answers nor continues the request, so it stays pending until
  // `loseVouchers` is called.
  await page.route(`**${VOUCHERS}*`, (request) => {
    loseVouchers = () => request.abort();
  });
  await app.launch(linh, { answers: { permissions: { location: 'blocked' } } });
  await app.open('TavrineStoreScreen');
  for (const section of ['offline_store_page', 'new_arrival', 'best_seller']) await sandbox.hold(section);
  await app.button(/^Tavrine Hoa Sứ/).click();
  await sandbox.received('best_seller');
  await page.clock.fastForward(6000);
  await expect(page.getByRole('progressbar').filter({ visible: true })).toBeVisible();
  await sandbox.release();
  await expect(page.getByRole('link').filter({ visible: true }).first()).toBeVisible();
  // The vouchers are still pending here, and the other sections must show without them.
  await page.clock.fastForward(6000);
  await expect(rail).toBeVisible();

  await loseVouchers();
  // Lets the retry through to the sandbox, where the hold keeps it open long enough to see the
  // spinner beside the rail.
  await page.unroute(`**${VOUCHERS}*`);
  await sandbox.hold(VOUCHERS);
  await app.button('Thử lại').click();
  await sandbox.received(VOUCHERS);
  await expect(page.getByRole('progressbar').filter({ visible: true })).toBeVisible();
  await expect(rail).toBeVisible();
  await sandbox.release();
  await expect(app.text('Promotion for you today')).toBeVisible();
});

test('the scanner asks for the location until it is on, introduces itself once, and opens what it scans', async ({
  app,
  page,
  sandbox,
}) => {
  // The null removes the mark that the introduction was seen, so it appears here. The later scans
  // need no "Next", as it shows once.
  await app.launch(sari, { storage: { scanProductOnboarding: null }, answers: { position: null } });
  await openScanner(app);
  await app.button('Enable location').click();
  await app.putAway();
  await app.answer({ position: { latitude: -6.1951, longitude: 106.8231 } });
  await app.comeBack();
  await expect(app.button('Enable location')).toBeHidden();
  await app.button('Next').click();
  await app.button('Mulai scan').click();
  await scan(page, barcodeOf('serum'));
  await app.expectRoute('DetailProductReviewScreen', {
    id: knownProduct('serum', 'id').id,
    isFromScan: true,
  });
  await expect(page.getByLabel('Code to scan')).toHaveCount(0);
  await app.button('Yes').click();
  await expect
    .poll(async () => JSON.stringify(await sandbox.requests('POST /api/public')))
    .toContain(`"scan":"${barcodeOf('serum')}"`);

  await openScanner(app);
  await scan(page, barcodeOf('egift'));
  await app.expectRoute('ProductDetailEGiftStepOneScreen', { slug: knownProduct('egift', 'id').slug });
  await expect(page.getByRole('radio', { name: 'Rp250.000' })).toBeVisible();

  await openScanner(app);
  // The number gains Indonesia's country code: 8123 leaves as +628123, with the text kept. The
  // scanner stays in front, so the next scan needs no reopening.
  await scan(page, `${sandbox.origin}/web/chat/8123?text=Halo`);
  await expect.poll(async () => JSON.stringify(await app.sent('link'))).toContain('/+628123?text=Halo');

  // The store still opens when this request fails. Matching an array also compares its length, so
  // the code must have been posted exactly once.
  await sandbox.fail('POST /api/public/users/qr-auth/login');
  await scan(page, 'kivo-store107-x');
  await expect(app.button(/Tavrine Dago Dahlia Walk$/)).toBeVisible();
  expect(await sandbox.requests('qr-auth/login')).toMatchObject([{ body: { qr_code: 'kivo-store107-x' } }]);
});

test('an unknown code alerts, and nothing is scanned until the alert is closed', async ({ app, page }) => {
  await app.launch(sari);
  await openScanner(app);
  // The second code begins like a store's, but what follows is not a plain number as in
  // `kivo-store107-x`, and it gets the QR message instead of the barcode one.
  for (const [code, message] of [
    ['12345678', 'Barcode tidak dikenali'],
    ['kivo-storeA&limit=1#x', 'Maaf, kode QR tidak valid'],
  ] as const) {
    await scan(page, code);
    await expect(app.text(message)).toBeVisible();
    await expect(page.getByRole('progressbar').filter({ visible: true })).toHaveCount(0);
    await expect(page.getByLabel('Code to scan')).not.toBeEditable();
    // Without closing the alert, the next round's `fill` would wait on a locked field.
    await app.button('Try again').click();
  }
});

test('a product lists the stores that hold it, and says of none that it was not found before it has looked', async ({
  app,
  page,
  sandbox,
}) => {
  // The two ids are not interchangeable: the route takes `_id`, while the stores request has `id`
  // in its path.
  const { id, name, slug, _id } = knownProduct('serum', 'id');
  const seeAll = app.button('See all available store');
  await app.launch(sari, { answers: { position: null } });
  await app.open('ProductDetailScreen', { id: _id, title: name, slug });
  await seeAll.click();
  await expect(app.text(/^Berikan akses lokasi/)).toBeVisible();

  await app.answer({ position: { latitude: -6.1951, longitude: 106.8231 } });
  // Held before the tap that sends it, so the list opens with no answer yet and must show a
  // spinner, not a "not found" text.
  await sandbox.hold(`/${id}/stores`);
  await app.button('ENABLE GPS LOCATION').click();
  await sandbox.received(`/${id}/stores`);
  await seeAll.click();
  await app.expectRoute('AvailableStoreListScreen');
  await expect(page.getByRole('progressbar').filter({ visible: true })).toBeVisible();
  await sandbox.release();
  const row = (store: string) => page.getByRole('listitem').filter({ hasText: store, visible: true });
  await expect(row('Grand Cempaka')).toContainText(/0,2 km.*Stocks Available.*In Store Pickup/);
  await expect(row('Puri Anggrek')).toContainText('Low in Stocks');
  await expect(row('Stasiun Melati')).toContainText('Out of Stock');
  await search(page).fill('atlantis');
  // The quotes are curly here but straight in the message of Our Store, and the pattern tells them
  // apart.
  await expect(app.text(/kata kunci “atlantis” tidak ditemukan$/)).toBeVisible();
});
