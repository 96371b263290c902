/*
 * Plays through the product page and the screens around it, from picking a variant to filling the
 * bag, reviews, sharing and stock alerts. Tests mostly enter through openProduct, which returns
 * the catalogue's product, so expected ids and prices come from data and not from the screen. The
 * sandbox plays the server: a test holds, fails or replaces an answer before the app asks for it,
 * then compares what is shown with the requests that arrived. That order matters, since an answer
 * already delivered can no longer be held back.
 */
import type { Page, Route } from '@playwright/test';
import type { Market } from '@sandbox/data/accounts';
import type { KnownProduct } from '@sandbox/data/catalog/knownProducts';
import { knownProduct } from '@sandbox/data/catalog/products';
import type { SandboxControl } from '@sandbox/SandboxControl';
import type { TabName } from '@/types/navigation';
import type { App } from './support/App';
import { addButton, fillCart } from './support/cart';
import { reviewsOf } from './support/reviews';
import { dialogButton, publish, words, writeAboutSerum } from './support/reviewWriting';
import { served } from './support/served';
import { signIn } from './support/signIn';
import { ACCOUNTS, expect, test } from './support/test';
import { watchPlaces } from './support/watchPlaces';

/**
 * The same string selects these requests in requests, received, hold and answer, so counting and
 * steering refer to the same calls.
 */
const ADD = 'POST /api/cart/user/me/carts';
const NO_VARIANT = 'Ups! Kamu belum memilih variasi produk';

/**
 * Hidden radios are dropped first, and of the visible matches the last in document order is taken.
 */
const radio = (page: Page, name: string | RegExp) =>
  page.getByRole('radio', { name }).filter({ visible: true }).last();
/**
 * The slash after the 1 keeps later pictures out: "Picture 1/12" matches, "Picture 10/12" does
 * not. The second word serves the Vietnamese app.
 */
const firstPicture = (app: App) => app.button(/^(Picture|Ảnh) 1\//).first();
/**
 * The page's own heart comes first in the document; hearts on product tiles follow it, which is
 * why another test reaches for nth(1).
 */
const heart = (page: Page) => page.getByRole('checkbox', { name: 'Wishlist' }).first();

/**
 * Returns once both the name and the first picture are there, so callers can act at once. The
 * count check accepts a name that occurs several times on the page. The market decides which
 * catalogue entry is looked up and has to fit the launched app where the two differ.
 */
async function openProduct(app: App, key: KnownProduct, market: Market = 'id', where?: TabName) {
  const product = knownProduct(key, market);
  await app.open('ProductDetailScreen', { slug: product.slug }, where);
  await expect(app.text(product.name)).not.toHaveCount(0);
  await expect(firstPicture(app)).toBeVisible();
  return product;
}

/** The body of the nth add, as text. */
const add = async (sandbox: SandboxControl, nth: number) =>
  JSON.stringify((await sandbox.received(ADD, nth))[nth - 1]?.body);

test('the bag gets the variant on show, at the price on show', async ({ app, page, sandbox }) => {
  await app.launch(ACCOUNTS.dewi);
  const { combinations } = await openProduct(app, 'shadesAndSizes');
  // This is the variant with shade Natural. Its size is picked by name below, so the test needs no
  // fixed size label.
  const wanted = combinations[3];
  await addButton(app).click();
  await expect(app.text(NO_VARIANT)).toBeVisible();
  await expect(app.text('Select combination for available store')).toBeVisible();
  // Checked after both messages are visible, when the tap has been dealt with: without a variant
  // nothing may reach the server.
  expect(await sandbox.requests(ADD)).toEqual([]);

  await radio(page, wanted?.attributes.size?.name ?? '').click();
  await radio(page, 'Natural').click();
  // Indonesian formatting groups thousands with dots, so 75000 reads Rp75.000.
  await expect(app.text(`Rp${wanted?.price.toLocaleString('id')}`)).toBeVisible();
  await expect(firstPicture(app).locator('img')).toHaveAttribute('src', /1007\/3\/0/);
  await expect(app.text(/Stocks Available|Low in Stocks|Out of Stock/)).toBeVisible();

  await addButton(app).click();
  expect(await add(sandbox, 1)).toContain(wanted?._id);
  await app.button(/^Continue shopping$/i).click();
  await expect(app.button(/^Shopping bag/)).toHaveText('1');

  // The failure has to be in place before Sand is picked, so that it meets the stock lookup for
  // the new shade. The label that was true for Natural must then disappear instead of speaking for
  // Sand.
  await sandbox.fail('/stores?');
  await radio(page, 'Sand').click();
  await expect(app.text(/Stocks Available|Low in Stocks|Out of Stock/)).toBeHidden();
  await sandbox.recover();
  await app.button('Buy now').click();
  await app.expectRoute('BagScreen');
  // Picking Sand left the size as it was, so the choice moved from index 3 to index 5 without a
  // second pick of the size.
  expect(await add(sandbox, 2)).toContain(combinations[5]?._id);
});

test('a second shade is bought while the first is still on its way, but neither twice', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch(ACCOUNTS.dewi);
  const { combinations } = await openProduct(app, 'shades');
  const [first, second] = combinations;
  // With the answers held, the first add stays unfinished through the next taps, which makes the
  // busy state last long enough to test.
  await sandbox.hold(ADD);
  await radio(page, first?.attributes.shade?.name ?? '').click();
  await addButton(app).click();
  // A repeated tap on the same shade while its add is pending. It must send nothing, which the
  // count at the end proves.
  await addButton(app).click();
  await expect(addButton(app)).toHaveAttribute('aria-busy', 'true');

  await radio(page, second?.attributes.shade?.name ?? '').click();
  // Being busy belongs to the variant and not to the button: the first add is still held, yet the
  // second shade can be bought.
  await expect(addButton(app)).not.toHaveAttribute('aria-busy', 'true');
  await app.button('Buy now').click();
  expect(await add(sandbox, 2)).toContain(second?._id);
  await sandbox.release();
  await app.expectRoute('BagScreen');
  // Three taps on the first two shades' buttons give two requests, one per shade. Counting after
  // the bag has opened leaves time for a stray third one to show up.
  expect(await sandbox.requests(ADD)).toHaveLength(2);
});

test('a page left open past the end of its flash sale shows the usual price', async ({
  app,
  page,
  sandbox,
}) => {
  // The clock is installed before the app launches, so the timers the page sets are the ones
  // fastForward can move.
  await page.clock.install();
  const product = await served(sandbox, 'serum');
  // Ten minutes from now by the test's own clock. The jump of 10:01 below is 601 seconds, one more
  // than the 600 of the sale, so it lands just past the end.
  const fs_end_date = new Date(Date.now() + 10 * 60_000).toISOString();
  const onSale = { is_flashsale: true, fs_end_date, price_after_discount: 75_000 };
  // The sale is spread over all combinations, so it does not matter which one the page shows
  // first.
  await sandbox.answer(`/v3/products/${product.slug}`, {
    ...product,
    combinations: product.combinations.map((combination) => ({ ...combination, ...onSale })),
  });
  await app.launch(ACCOUNTS.sari);
  await openProduct(app, 'serum');
  await expect(app.text('Rp75.000')).toBeVisible();
  // The altered answer is withdrawn while the sale price is still on screen, and the page is not
  // reopened. What has to remove the price is the passing of time.
  await sandbox.recover();
  await page.clock.fastForward('10:01');
  await expect(app.text('Rp75.000')).toBeHidden();
  await expect(page.getByRole('timer')).toHaveCount(0);
});

test('a conflict asks first, and only the consent confirms', async ({ app, sandbox }) => {
  await fillCart(sandbox, ACCOUNTS.dewi, { products: ['serum'] });
  // Filling the bag may send adds of its own, so the test counts on from there. If one was sent,
  // the first tap below is add 2 and the consent is add 3.
  const before = (await sandbox.requests(ADD)).length;
  await app.launch(ACCOUNTS.dewi);
  await openProduct(app, 'preOrder');
  await app.button('Buy now').click();
  await expect(app.text(/^attention/i)).toBeVisible();
  // The first attempt has to go out unconfirmed, since the shopper has not been asked yet. Consent
  // is a second request with the flag set.
  expect(await add(sandbox, before + 1)).not.toContain('"is_confirm":true');

  await addButton(app).click();
  expect(await add(sandbox, before + 2)).toContain('"is_confirm":true');
  await expect(app.button(/^Continue shopping$/i)).toBeVisible();
});

test('a late conflict is told, but the bag is not up for emptying on another page', async ({
  app,
  page,
  sandbox,
}) => {
  await fillCart(sandbox, ACCOUNTS.dewi, { products: ['serum'] });
  await app.launch(ACCOUNTS.dewi);
  await openProduct(app, 'preOrder');
  const before = (await sandbox.requests(ADD)).length;
  await sandbox.hold(ADD);
  await addButton(app).click();
  // Waits until the add has reached the sandbox before leaving the page. Otherwise the app could
  // move on first, and the conflict would not be a late one.
  await sandbox.received(ADD, before + 1);
  await app.open('HelpCenterScreen');
  await sandbox.release();
  await expect(page.getByRole('alert')).toBeVisible();
  // Looked for after the alert is visible, so the conflict has been handled by then and an absent
  // question is a real result.
  await expect(app.text(/^attention/i)).toHaveCount(0);
});

test('a pack is filled step by step, and a member is bought alone from its quick view', async ({
  app,
  page,
  sandbox,
}) => {
  const pack = await served(sandbox, 'packWithChoice');
  const lipstick = await served(sandbox, 'shades');
  const toner = await served(sandbox, 'sizes');
  // The pack is given two members that both need a choice, a shade and a size, so filling it takes
  // two steps.
  const pack_detail = [lipstick, toner].map((member) => ({ ...member, quantity: 1 }));
  await sandbox.answer(`/v3/products/${pack.slug}`, { ...pack, pack_detail });
  // Replaces the answer to the pack's add alone; the later add of the single lipstick is not
  // covered by it.
  await sandbox.answer(ADD, {}, { times: 1 });
  await app.launch(ACCOUNTS.dewi);
  await openProduct(app, 'packWithChoice');

  await app.button('Beli & Pilih Isi Bundle').click();
  await radio(page, /Brick Red/).click();
  await app.button('Lanjutkan').click();
  await radio(page, toner.combinations[1]?.attributes.size?.name ?? '').click();
  await addButton(app).click();
  const sent = await add(sandbox, 1);
  // One request has to carry both picks. Brick Red and the chosen toner size are each at index 1
  // of their own product, so the same index serves for both.
  for (const member of pack_detail) expect(sent).toContain(member.combinations[1]?._id);
  await app.button(/^Continue shopping$/i).click();

  await page.getByRole('link', { name: lipstick.name }).click();
  await app.expectRoute('QuickViewScreen');
  await expect(app.text('MOST HELPFUL REVIEWS')).toBeVisible();
  await app.button('Add to bag').first().click();
  await radio(page, /Warm Nude/).click();
  await addButton(app).click();
  expect(await add(sandbox, 2)).toContain(lipstick.combinations[2]?._id);
  await expect(app.button(/^Continue shopping$/i)).toBeVisible();
  await expect(app.text(/Warm Nude/).last()).toBeInViewport();
});

test('a late 404 spares the screen that covers the page', async ({ app, page }) => {
  await app.launch('id');
  const missing = '**/v3/products/no-such-product*';
  // Resolves with the intercepted request, which then hangs until continue is called on it. With
  // times set to 1, a later request to the same address is not caught.
  const asked = new Promise<Route>((hold) => void page.route(missing, hold, { times: 1 }));
  await app.open('ProductDetailScreen', { slug: 'no-such-product' }, 'Shop');
  const request = await asked;
  await app.open('DetailProductReviewScreen', { id: knownProduct('serum', 'id').id }, 'Shop');
  await expect(app.button('Add review')).toBeVisible();

  // The wait starts before the request is let go, because a response that arrives earlier would be
  // missed.
  const answered = page.waitForResponse(missing);
  await request.continue();
  await answered;
  await expect(app.button('See more reviews (48)')).toBeVisible();
  // The 404 has arrived for the page underneath, so the route on top must be unchanged. The
  // not-found screen appears after going back.
  await app.expectRoute('DetailProductReviewScreen');
  await app.receive('back', undefined);
  await app.expectRoute('NotFound404Screen');
});

test('a sold-out variant offers the alert, and thanks only once it is registered', async ({
  app,
  page,
  sandbox,
}) => {
  // Runs once as a guest, who is sent to the login, and once signed in, where the request itself
  // is made to fail.
  async function askForAlert() {
    await openProduct(app, 'shades');
    await radio(page, 'Deep Berry').click();
    await expect(app.text('OUT OF STOCK')).toBeVisible();
    await app.button('Notify me when in stock').click();
  }
  await app.launch('id');
  await askForAlert();
  await app.expectRoute('LoginScreen', { sendGoBack: true });

  await app.launch(ACCOUNTS.dewi);
  await sandbox.fail('POST /api/catalog', { message: 'No alerts today' });
  await askForAlert();
  await expect(app.text('No alerts today')).toBeVisible();
  await expect(app.text(/^thank you/i)).toBeHidden();
  await sandbox.recover();
  // Tapped again on the same page without reopening it, so a failed attempt must leave the button
  // usable.
  await app.button('Notify me when in stock').click();
  await expect(app.text(/^thank you/i)).toBeVisible();
});

test('a shopper reads the page: vouchers, description, pictures, chat and reviews', async ({ app, page }) => {
  await app.launch('id');
  await openProduct(app, 'serum');
  await app.button('SEE MORE').click();
  await expect(app.button('SEE LESS')).toBeVisible();

  await app.button(/^SPECIAL PROMO/).click();
  await app
    .button(/Sampai dengan/)
    .first()
    .click();
  await app.button('Copy voucher').click();
  await expect(app.text('Voucher code copied!')).toBeVisible();
  expect(await app.sent('clipboard')).toHaveLength(1);
  await app.receive('back', undefined);

  await firstPicture(app).click();
  await app.expectRoute('ImageViewerScreen', { defaultIndex: 0 });
  const picture = page.locator('img').filter({ visible: true }).first();
  await expect(picture).toBeInViewport();
  await page.mouse.dblclick(195, 350, { delay: 40 });
  // Polled because the zoom may take a moment; a single measurement could catch the picture while
  // it is still growing.
  await expect.poll(async () => (await picture.boundingBox())?.width).toBeGreaterThan(500);
  await app.button('Close').click();

  await app.button('Chat').click();
  await app.button('WhatsApp').click();
  await expect.poll(async () => JSON.stringify(await app.sent('link'))).toContain('whatsapp://send?phone=62');
  await app.answer({ missingApps: ['line'] });
  await app.button('Line').click();
  // The WhatsApp link is still in the list, so the newest entry is read. With the app for Line
  // reported missing, a web address has to be opened instead.
  await expect.poll(async () => (await app.sent('link')).at(-1)).toMatch(/^http/);
  await app.receive('back', undefined);

  await page.getByRole('link', { name: 'See review' }).click();
  await expect(app.text('Bagikan reviewmu')).toBeInViewport();
  await app.button(/^See more reviews/).click();
  await app.expectRoute('ReviewUserListScreen', { title: 'User Reviews (48)' });
});

test('the thumbnail of the picture on show stands first, and a double tap opens no other', async ({
  app,
  page,
  sandbox,
}) => {
  const uri = `${sandbox.origin}/pictures/products/1001/0/0.svg`;
  const thumbnail = (number: number) => page.getByRole('tab', { name: `Picture ${number}/12`, exact: true });
  await app.launch();
  // Twelve entries share one picture, so the number in its label is what tells one thumbnail from
  // another.
  await app.open('ImageViewerScreen', { visible: true, imageList: Array(12).fill({ uri }) });
  // The first tap makes the strip slide until thumbnail 4 stands first, which can bring a
  // different one under the pointer. The second tap must not select that one.
  await thumbnail(4).dblclick({ delay: 40 });
  await expect(thumbnail(4)).toHaveAttribute('aria-selected', 'true');
  await expect(thumbnail(3)).not.toBeInViewport({ ratio: 0.5 });

  await page.mouse.move(330, 400);
  await page.mouse.down();
  // A drag of 270 pixels to the left turns to the next picture, 4 to 5. The steps send moves in
  // between, as a finger would.
  await page.mouse.move(60, 400, { steps: 8 });
  await page.mouse.up();
  await expect(thumbnail(5)).toHaveAttribute('aria-selected', 'true');
  await expect(thumbnail(4)).not.toBeInViewport({ ratio: 0.5 });
});

test('the page leads to reviews, the brand and the profile editor and back, and is shared as a story', async ({
  app,
  page,
}) => {
  await app.launch(ACCOUNTS.dewi);
  const { brand, slug } = await openProduct(app, 'serum', 'id', 'Newsfeed');
  await app.button(/^See more reviews/).click();
  await app.expectRoute('ReviewUserListScreen');
  await app.receive('back', undefined);
  await page.getByRole('link', { name: brand.name.toUpperCase(), exact: true }).click();
  await app.expectRoute('BrandsScreen', { title: brand.name });
  await app.receive('back', undefined);

  await app.button(/\+150/).click();
  await app.expectRoute('ProfileEditScreen', { tab: 'Beauty Profile' });
  await app.receive('back', undefined);
  await app.expectRoute('ProductDetailScreen', { slug });

  await app.button('More options').click();
  await page.getByRole('menuitem', { name: 'Share' }).click();
  await app.button('IG Story').click();
  // toMatchObject also compares the length of an array, so exactly one share may have been sent.
  // The timeout is longer than usual to leave time for the sticker image.
  await expect
    .poll(() => app.sent('shareToApp'), { timeout: 20_000 })
    .toMatchObject([{ social: 'instagramstories', stickerImage: expect.stringContaining('image/png') }]);
});

test('a tile of the recommendations reports its list', async ({ app }) => {
  await app.launch('id');
  await openProduct(app, 'serum');
  // Goes from the heading to its parent element, so the button found next belongs to this list and
  // not to another rail.
  const recommendations = app.text('kamu mungkin juga suka').locator('..');
  await recommendations.getByRole('button', { name: 'Add to bag' }).first().dispatchEvent('click');
  await expect.poll(() => app.sent('insider.clickSmartRecommendationProduct')).toMatchObject([{ id: '12' }]);
});

test('the heart is the page’s own, and a rail leads to a fresh page', async ({ app, page }) => {
  await app.launch(ACCOUNTS.dewi);
  await openProduct(app, 'cleanser');
  await app.button(/^See more reviews/).scrollIntoViewIfNeeded();
  await expect(app.text('Trending Now')).toBeVisible();
  // Hearts a product in a rail, not the product of this page. The page's own heart must stay
  // unchecked further down.
  await page.getByRole('checkbox', { name: 'Wishlist' }).nth(1).click();
  await expect(app.text('ADDED TO WISHLIST')).toBeVisible();
  await app.receive('back', undefined);
  await expect(app.text('ADDED TO WISHLIST')).toBeHidden();
  await expect(heart(page)).not.toBeChecked();

  const serum = knownProduct('serum', 'id');
  await app.text(serum.name).last().click();
  await app.expectRoute('ProductDetailScreen', { slug: serum.slug, isProductTrending: true });
  await expect(app.text(`BPOM Reg. No ${serum.default_combination.bpom_reg_no}`)).toBeVisible();
  await expect(app.text('Trending Now')).toBeHidden();
});

test('a hearted product goes into a collection', async ({ app, page, sandbox }) => {
  await app.launch(ACCOUNTS.sari);
  await openProduct(app, 'lowStock');
  // Listening begins before the tap that causes the request. The title of the first collection in
  // the answer then names the button to press.
  const answered = page.waitForResponse(/collection/);
  await heart(page).click();
  const collections = await (await answered).json();
  await app.button(collections.data[0].title).click();
  await expect(app.text(/Produk berhasil dimasukkan ke dalam/)).toBeVisible();
  await expect(heart(page)).toBeChecked();
  expect(await sandbox.requests('POST /api/catalog/v3/users/me/wishlists')).toHaveLength(1);
});

test('links select their shade and keep their campaign, and a copied link reopens the product', async ({
  app,
  page,
}) => {
  const { slug, name } = knownProduct('shades', 'id');
  await app.launch('id');
  // The link writes the shade as brick_red while the radio is called Brick Red, so the app has to
  // match the two spellings.
  await app.receive(
    'link',
    `kivo://tavrine.example/lipstick/${slug}?shade=brick_red&utm_source=ig&utm_medium=story&utm_campaign=glow`,
  );
  await expect(radio(page, 'Brick Red')).toBeChecked();
  expect(await app.stored('UTM_DATA')).toContain('"utm_campaign":"glow"');

  // The product is already open with another shade picked, and the new link must still win over
  // that choice.
  await app.receive('link', `kivo://tavrine.example/lipstick/${slug}?shade=warm_nude`);
  await expect(radio(page, 'Warm Nude')).toBeChecked();
  await expect(page.getByRole('heading', { name })).toBeVisible();

  await app.button('More options').click();
  await page.getByRole('menuitem', { name: 'Share' }).click();
  await app.button('Copy Link').click();
  await expect(app.text('Link Copied!')).toBeVisible();
  const [link] = await app.sent('clipboard');
  // A full page load of the copied address, so the product has to be found from the link without
  // the app's earlier state.
  await page.goto(String(link));
  await expect(page.getByRole('heading', { name })).toBeVisible();
  await expect(app.button('Buy now')).toBeVisible();
});

test('a product keeps its page, variant and place while others are looked at', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch(ACCOUNTS.dewi);
  const lipstick = await openProduct(app, 'shades');
  // Counts how often this product was fetched. A total of 1 at the end shows that its page was
  // kept and not loaded again.
  const loads = async () => (await sandbox.requests(`/v3/products/${lipstick.slug}`)).length;
  const serum = knownProduct('serum', 'id');
  const place = app.text(serum.name).last();
  await radio(page, 'Warm Nude').click();
  await app.button(/^See more reviews/).scrollIntoViewIfNeeded();

  await place.click();
  await app.expectRoute('ProductDetailScreen', { slug: serum.slug });
  await expect(app.text(/BPOM.*100100$/)).toBeVisible();
  await app.receive('back', undefined);
  await app.expectRoute('ProductDetailScreen', { slug: lipstick.slug });
  // The tile was scrolled to before leaving, so finding it in view means the scroll position
  // survived.
  await expect(place).toBeInViewport();

  await app.open('ProductDetailScreen', { slug: knownProduct('cleanser', 'id').slug }, 'Review');
  await expect(firstPicture(app)).toBeVisible();
  await app.open('ProductDetailScreen', { slug: lipstick.slug }, 'Shop');
  await expect(place).toBeInViewport();
  await addButton(app).click();
  // Warm Nude is at index 2 and was picked before the detours. It is not picked again here, so the
  // id proves that the choice was kept.
  expect(await add(sandbox, 1)).toContain(lipstick.combinations[2]?._id);
  expect(await loads()).toBe(1);
});

test('the nearest store and the reviews push away nothing that stands below them', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch(ACCOUNTS.sari);
  // Both answers are held before the page opens, so it is first laid out without them.
  for (const late of ['/stores?', 'sort=most_relevant']) await sandbox.hold(late);
  await openProduct(app, 'serum');
  await expect(page.getByRole('tab', { name: 'DESCRIPTION' })).toBeVisible();
  // Watching starts when the page stands but before the answers are released, so shifts caused by
  // their arrival are recorded.
  const moved = await watchPlaces(page, 'h1, [role="tab"]');
  await sandbox.received('sort=most_relevant');
  await sandbox.received('/stores?');
  await sandbox.release();
  await expect(app.text(/Stocks Available|Low in Stocks|Out of Stock/)).toBeVisible();
  await expect(app.text('Most Relevant Reviews')).toBeVisible();
  await expect(app.text('kamu mungkin juga suka')).toBeVisible();
  expect(await moved()).toEqual([]);
});

test('a late rail at the end pushes away neither the next one nor the recommendations', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch('id');
  await openProduct(app, 'serum');
  await sandbox.hold('people-also-buy');
  await app.button(/^See more reviews/).scrollIntoViewIfNeeded();
  await sandbox.received('people-also-buy');
  await expect(app.text('kamu mungkin juga suka')).toBeVisible();
  // The recommendations are already visible and the held rail is not, so its arrival above them
  // would show up as a move.
  const moved = await watchPlaces(page, 'h1');
  await sandbox.release();
  await expect(app.text('People Also Buy')).toBeVisible();
  await expect(app.text('Trending Now')).toBeVisible();
  expect(await moved()).toEqual([]);
});

test('the bundles stay on show while the page loads anew after a review', async ({ app, page, sandbox }) => {
  await app.launch(ACCOUNTS.sari);
  await openProduct(app, 'serum', 'id', 'Shop');
  const bundles = app.text('Tersedia dalam produk bundle!');
  await expect(bundles).toBeVisible();
  await writeAboutSerum(app, page, words(160), 'id', 'Review');
  await publish(app, page);
  await dialogButton(page, 'Close').click();
  await sandbox.hold('/bundles');
  await app.open('Shop');
  // The first request came from opening the page. Waiting for the second proves that the reload is
  // under way, and as it is held, the bundles on screen must be the earlier ones.
  await sandbox.received('/bundles', 2);
  await expect(bundles).toBeVisible();
});

test('reviews stay on show while their number is asked for again', async ({ app, page, sandbox }) => {
  const cards = page.getByRole('article').filter({ visible: true });
  // With the count failing, the button has to do without a number; it gains (48) when the count is
  // finally answered.
  await sandbox.fail('/reviews/count');
  await app.launch('id');
  await openProduct(app, 'serum');
  await expect(app.button('See more reviews')).toBeVisible();
  await app.open('Review');
  await sandbox.recover();
  await sandbox.hold('/reviews/count');
  // Taken before returning to the tab, so waiting for one more proves that the count was asked for
  // again. The five cards are then checked while that request is unanswered.
  const asked = (await sandbox.requests('/reviews/count')).length;
  await app.open('Shop');
  await sandbox.received('/reviews/count', asked + 1);
  await expect(cards).toHaveCount(5);
  await sandbox.release();
  await expect(app.button('See more reviews (48)')).toBeVisible();
});

test('product pages know their guest once she has signed in, and ask for the reviews that suit her at each visit', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch('id');
  const { slug } = await openProduct(app, 'serum');
  await expect(app.text('Bagikan reviewmu')).toBeVisible();
  const product = await served(sandbox, 'serum');
  // Marking all variants as reviewed makes the result independent of the one on show.
  const combinations = product.combinations.map((variant) => ({ ...variant, is_reviewed: true }));
  await sandbox.answer(`/v3/products/${slug}`, { ...product, combinations });
  const asking = await openProduct(app, 'shades');
  await heart(page).click();
  await app.expectRoute('LoginScreen');
  await signIn(page, ACCOUNTS.dewi);
  await app.expectRoute('ProductDetailScreen', { slug: asking.slug });
  // Signing in must refetch the page where it happened. The serum page beneath was loaded for a
  // guest, and the step back shows that it learnt of the new user as well.
  await sandbox.received(`/v3/products/${asking.slug}`, 2);
  await app.receive('back', undefined);
  await app.expectRoute('ProductDetailScreen', { slug });
  await expect(app.text('Kamu sudah menuliskan review pada produk ini')).toBeVisible();

  // As after a change of her beauty profile.
  const cards = page.getByRole('article').filter({ visible: true });
  await expect(cards).toHaveCount(5);
  // Cut from five reviews to two, so a page that asks again on return can be told from one that
  // shows what it had.
  await sandbox.answer('sort=most_relevant', (await reviewsOf(sandbox, 'serum')).slice(0, 2));
  await app.open('Profile');
  await app.open('Shop');
  await expect(cards).toHaveCount(2);
});

test('the review page keeps the picked variant under another review page, and asks about a scan', async ({
  app,
  page,
  sandbox,
}) => {
  const lipstick = knownProduct('shades', 'id');
  const serum = knownProduct('serum', 'id');
  await app.launch(ACCOUNTS.dewi);
  // Opened by slug here, while the other review page below is opened by id. The last check expects
  // the product's id in the list route, so the slug must not be passed on.
  await app.open('DetailProductReviewScreen', { id: lipstick.slug, title: lipstick.name }, 'Shop');
  await app.button('Add review').click();
  await expect(app.text(NO_VARIANT)).toBeVisible();
  await radio(page, 'Brick Red').click();
  await expect(app.text('Popular Product')).toBeVisible();

  await app.open(
    'DetailProductReviewScreen',
    { id: serum.id, title: serum.name, isFromScan: true },
    'Review',
  );
  await expect(app.button('See more reviews (48)')).toBeVisible();
  await app.button('No').click();
  await expect(app.text('Terima kasih atas feedback-nya')).toBeVisible();
  await expect(app.button('No')).toBeHidden();

  // Same parameters and tab as at the start, so this returns to the first review page, where Brick
  // Red must still be picked.
  await app.open('DetailProductReviewScreen', { id: lipstick.slug, title: lipstick.name }, 'Shop');
  await expect(radio(page, 'Brick Red')).toBeChecked();
  await addButton(app).click();
  expect(await add(sandbox, 1)).toContain(lipstick.combinations[1]?._id);
  await app.button(/^Continue shopping$/i).click();
  await app.button('See more reviews (12)').click();
  await app.expectRoute('ReviewUserListScreen', { id: lipstick.id });
});

test('a refused location is asked for once, and again only on a tap', async ({ app, page }) => {
  // Both the stored permission and the prompt refuse, so the app starts without a location and
  // asking gains nothing.
  await app.launch('id', {
    answers: {
      permissions: { location: 'denied' },
      permissionPrompt: 'denied',
    },
  });
  await openProduct(app, 'serum');
  await expect(app.button('ALLOW LOCATION ACCESS')).toBeVisible();
  await app.button('See all available store').click();
  await expect(page.getByText(/Berikan akses lokasi/)).toBeVisible();
  // Changes what the prompt will answer before the button is tapped, since the tap is what brings
  // it up.
  await app.answer({ permissionPrompt: 'granted' });
  await app.button('ALLOW LOCATION ACCESS').click();
  await expect(app.text(/Stocks Available|Low in Stocks|Out of Stock/)).toBeVisible();
});

test('Vietnam has its own registration number and stock, and neither chat nor stores', async ({
  app,
  sandbox,
}) => {
  await app.launch('vn');
  const serum = await openProduct(app, 'serum', 'vn');
  await expect(
    app.text(`Số công bố với Bộ Y Tế : ${serum.default_combination.product_number}`),
  ).toBeVisible();
  await expect(app.button('Mua ngay')).toBeVisible();
  await expect(app.button('Chat')).toBeHidden();
  // Hiding the store list is not enough: the Vietnamese app must not have asked for the stores at
  // all.
  expect(await sandbox.requests(`/products/${serum.id}/stores`)).toEqual([]);

  // In stock by every flag but Vietnam's own.
  const oil = await served(sandbox, 'soldOutInVietnam');
  await sandbox.answer(`/v3/products/${oil.slug}`, oil);
  await openProduct(app, 'soldOutInVietnam');
  await expect(app.button('Thông báo cho tôi khi có hàng')).toBeVisible();
});
