/*
 * Drives the review screens in a browser and checks each step twice where it matters: by what the
 * page shows and by what the sandbox recorded as sent. Tests that need particular reviews stage
 * them before opening a screen, because the cards are built from what the list request answers.
 * The locators and helpers at the top hold no state, so the tests share nothing but constants.
 * Within a test the order counts, since many steps look a control up by the label that the step
 * before left on it.
 */
import type { Page } from '@playwright/test';
import { knownProduct } from '@sandbox/data/catalog/products';
import type { ProductReview } from '@/types/review';
import { showPhoneBars } from './support/phoneBars';
import { pullToRefresh } from './support/pullToRefresh';
import { openProductReviews, openRecentReviews, reviewsOf, stageReviews } from './support/reviews';
import { dialogButton, fillForm, publish, rateAll, words } from './support/reviewWriting';
import { sheet, tab } from './support/shown';
import { ACCOUNTS, expect, test } from './support/test';

/**
 * The question mark ends the path, so the string fits list requests with a query but not the
 * '/reviews/count' ones.
 */
const LIST = 'GET /api/public/reviews?';

/**
 * Articles that are in the DOM but hidden are left out, so counts, first(), last() and nth() refer
 * to what the user can see.
 */
const cards = (page: Page) => page.getByRole('article').filter({ visible: true });
/**
 * Without exact, Playwright matches a name by substring and ignores case, so a longer label
 * holding the same words would match too.
 */
const choice = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });

async function closeSheet(page: Page) {
  await sheet(page)
    .getByRole('button', { name: /^(Close|Đóng)$/ })
    .click();
  // Waits until no dialog is left, so the next click can't land on a sheet that is still closing.
  // It can't be used while a second dialog is meant to stay open.
  await expect(page.getByRole('dialog')).toHaveCount(0);
}

/**
 * A PNG starts with 8 signature bytes, 4 of chunk length, 4 of chunk type and 4 of width, which
 * puts the big-endian height at byte 20. A missing picture gives an empty buffer, and the read
 * then throws instead of returning 0.
 */
const pngHeight = (dataUri = '') => Buffer.from(dataUri.split(',')[1] ?? '', 'base64').readUInt32BE(20);

test('a member explores a card, marks it helpful and reports it', async ({ app, page, sandbox }) => {
  const [review] = await reviewsOf(sandbox, 'serum');
  const photo = review.product?.images?.[0]?.url ?? '';
  // Each override brings out one control used below: 208 characters before the closing sentence
  // call for 'read more', six images for the '+ 1' tile, and four skin types for 'More skin
  // types'.
  const staged: ProductReview = {
    ...review,
    details: `${'Ringan dan cepat meresap. '.repeat(8)}Akhir cerita.`,
    duration_of_used: '1 - 3 Months',
    star_packaging: 4.7,
    total_likes: 7,
    images: Array.from({ length: 6 }, (_, index) => ({ _id: `${index}`, name: photo })),
    owner: {
      id: 'another',
      name: 'Ayu',
      skin_types: ['Kering', 'Kusam', 'Sensitif', 'Berjerawat'].map((name) => ({ _id: name, name })),
    },
  };
  await stageReviews(sandbox, [staged]);
  await openRecentReviews(app, ACCOUNTS.dewi);
  const card = cards(page);

  await card.getByRole('button', { name: /\/ 5/ }).click();
  // The staged 4.7 must show as 4, so the fraction is cut and not rounded up to 5. The label
  // follows without a space because the text of neighbouring elements is joined.
  await expect(card).toContainText('4/5Packaging');
  await expect(card).toContainText('Usage Period1 - 3 months');

  await app.button('More skin types').click();
  await expect(app.text('Berjerawat')).toBeVisible();
  await app.button('Close').click();

  await card.getByRole('link', { name: 'read more' }).click();
  await expect(sheet(page)).toContainText('Akhir cerita.');
  await closeSheet(page);

  await app.text('+ 1').click();
  // The '+ 1' tile opens the viewer on the fifth of the six photos, not on the first.
  await expect(app.text('5 /6 Photos')).toBeVisible();
  await tab(page, /Picture 6/).click();
  await expect(app.text('6 /6 Photos')).toBeVisible();
  await closeSheet(page);

  // Only the first like fails. The second click finds its button by 'Helpful (7)', so the count
  // must stand at 7 after the failure; the second request succeeds and takes it to 8.
  await sandbox.fail('/likes', { times: 1 });
  await app.button('Helpful (7)').click();
  await sandbox.received('/likes');
  await app.button('Helpful (7)').click();
  expect((await sandbox.received('/likes', 2))[1]?.path).toContain(review.newsfeed_id);
  await expect(app.button('Helpful (8)')).toBeVisible();

  await app.button('Report').click();
  await page.getByRole('menuitem', { name: 'Report' }).click();
  await choice(page, 'Spam').click();
  await app.button('Submit').click();
  await expect(app.text('Konten telah dilaporkan')).toBeVisible();
  expect((await sandbox.received('/reports'))[0]?.body).toEqual({
    newsfeed_id: review.newsfeed_id,
    object_id: review._id,
    object_type: 'add-review',
    type: 'spam',
  });
});

test('a guest has no menu and is sent to sign in', async ({ app, page, sandbox }) => {
  const [review] = await reviewsOf(sandbox, 'serum');
  await stageReviews(sandbox, [review]);
  // Locators are resolved on use, so both can be made before a page is open. Each click leaves for
  // the sign-in screen, hence the fresh start in every round.
  for (const control of [app.button(/^Helpful/), app.text(review.owner?.name ?? '')]) {
    await openRecentReviews(app, 'id');
    // Wait for the card first: the check for absent buttons would also pass on a list that has not
    // loaded yet.
    await expect(cards(page)).toHaveCount(1);
    await expect(app.button(/^(Report|More options)$/)).toHaveCount(0);
    await control.click();
    await app.expectRoute('LoginScreen', { sendGoBack: true });
  }
});

test('the author of an edited review may only ask for its deletion', async ({ app, page, sandbox }) => {
  const [first, second] = await reviewsOf(sandbox, 'serum');
  const owner = { id: ACCOUNTS.sari._id, name: 'Sari' };
  // Both reviews carry the id of the signed-in account, so they differ in is_editable alone, and
  // that must decide which menu entries appear.
  await stageReviews(sandbox, [
    { ...first, owner, is_editable: true, images: [] },
    { ...second, owner, is_editable: false, images: [] },
  ]);
  await sandbox.answer('DELETE /api/public/newsfeed', {});
  await openRecentReviews(app, ACCOUNTS.sari);

  await app.button('More options').first().click();
  await expect(page.getByRole('menuitem')).toHaveText(['Edit Review', 'Request to Delete']);
  await app.button('Close').click();
  await app.button('More options').last().click();
  await expect(page.getByRole('menuitem')).toHaveText(['Request to Delete']);
  await page.getByRole('menuitem').click();
  await app.button('Yes').click();
  await expect(app.text('Request Delete berhasil dikirim')).toBeVisible();
  // The path must hold the id of the second review, which proves that the request came from the
  // card whose menu was opened last.
  expect((await sandbox.received('DELETE /api/public/newsfeed'))[0]?.path).toContain(second.newsfeed_id);
});

test('a picked variant replaces a conflicting bag only after consent', async ({ app, page, sandbox }) => {
  const [review, other] = await reviewsOf(sandbox, 'shades');
  const preOrder = knownProduct('preOrder', 'id');
  const picked = knownProduct('shades', 'id').combinations[1];
  const combination = { id: preOrder.combinations[0]?._id };
  // The first card has a fixed combination and an empty list, so its product goes into the bag
  // without a choice. The second keeps its variants and must ask for one.
  await stageReviews(sandbox, [
    {
      ...other,
      images: [],
      product: { ...preOrder, images: [], combinations: [], default_combination: undefined, combination },
    },
    review,
  ]);
  await openRecentReviews(app, ACCOUNTS.dewi);

  await app.button('Add to bag').first().click();
  await app.button(/^Continue shopping$/i).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await app.button('Add to bag').last().click();
  await choice(page, `shade - ${picked?.attributes?.shade?.name}`).click();
  await sheet(page).getByRole('button', { name: 'Add to bag' }).click();
  // Filtering by text picks the conflict dialog even if the variant sheet is still open, as both
  // have a button named 'Add to bag'.
  const conflict = page.getByRole('dialog').filter({ hasText: /Pre-order products|pre-order/i });
  await conflict.getByRole('button', { name: 'Add to bag' }).click();
  await expect(app.button(/^Go to shopping bag$/i)).toBeVisible();
  await expect(sheet(page)).toContainText(picked?.attributes?.shade?.name ?? '');

  // Reads are dropped and the last two writes kept, which leaves out the earlier pre-order one:
  // adds[0] is the attempt that met the conflict, adds[1] the repeat after consent.
  const adds = (await sandbox.requests('/api/cart/')).filter(({ method }) => method !== 'GET').slice(-2);
  expect(adds[0]?.body).not.toHaveProperty('is_confirm');
  expect(adds[1]?.body).toMatchObject({ is_confirm: true, product: { combination_id: picked?._id } });
});

test('a review is shared as a link or as the poster that suits its author and the app', async ({
  app,
  page,
  sandbox,
}) => {
  const [first, second] = await reviewsOf(sandbox, 'serum');
  const expert = { id: 'expert', name: 'Dr. Maya', is_expert_reviewer: true, expert_role: 'dermatologist' };
  await stageReviews(sandbox, [
    { ...first, images: [], owner: expert },
    { ...second, images: [], owner: { id: 'shopper', name: 'Ayu', user_name: 'ayu' } },
  ]);
  await openRecentReviews(app, 'id', { answers: { missingApps: ['twitter'] } });

  async function share(card: number, target: string) {
    await cards(page).nth(card).getByRole('button', { name: 'Share', exact: true }).click();
    await app.button(target).click();
  }

  // Returns the message sent by this very share. The log keeps growing, so its length beforehand
  // is the index of the new entry: with one poster already sent, before is 1, the poll waits for
  // length 2 and entry 1 is returned.
  async function poster(card: number, target: string) {
    const shared = async () => (await app.sent('shareToApp')) as Record<string, string>[];
    const before = (await shared()).length;
    await share(card, target);
    await expect(page.getByRole('progressbar')).toBeVisible();
    await expect.poll(shared, { timeout: 20_000 }).toHaveLength(before + 1);
    return (await shared())[before];
  }

  await share(0, 'Copy Link');
  await expect(app.text(/copied/i)).toBeVisible();
  // The copied link is kept because the WhatsApp message for the same card must equal it.
  const [link] = await app.sent('clipboard');
  await expect(page.getByRole('dialog')).toHaveCount(0);

  const forChat = await poster(0, 'WhatsApp');
  const forStory = await poster(0, 'IG Story');
  const byShopper = await poster(1, 'WhatsApp');
  expect(forChat).toMatchObject({ social: 'whatsapp', message: link });
  expect(forStory).toMatchObject({ backgroundTopColor: '#DA7292', backgroundBottomColor: '#DA7292' });
  // Heights are compared as ratios to the shopper's poster, so a pixel scale common to all of them
  // cancels out. Two decimals allow a difference below 0.005: the expert's chat poster must come
  // to about 0.70 of that height and the story sticker to about 0.98.
  const shopperHeight = pngHeight(byShopper?.url);
  expect(pngHeight(forChat?.url) / shopperHeight).toBeCloseTo(488 / 693, 2);
  expect(pngHeight(forStory?.stickerImage) / shopperHeight).toBeCloseTo(681 / 693, 2);

  await share(1, 'X');
  await expect(app.text('Twitter is not installed')).toBeVisible({ timeout: 20_000 });
});

test('choices reload the list and the counts, and clearing them keeps the tab', async ({
  app,
  page,
  sandbox,
}) => {
  // The filter travels as a JSON string in the query. With no matching request yet it reads as an
  // empty object, so a poll can begin before the request arrives.
  const lastFilter = async (match: string) =>
    JSON.parse((await sandbox.requests(match)).at(-1)?.query.filter ?? '{}');
  await openProductReviews(app, 'serum', 'id');
  await expect(tab(page, /^All/)).toHaveText('All (48)');

  await tab(page, /^Shopper/).click();
  await expect(app.text('Shopper Review')).toBeVisible();
  await app.button('OKAY').click();
  await expect(app.text('Shopper Review')).toHaveCount(0);

  await app.button('All Rating').click();
  await choice(page, 'Rating 4').click();
  await app.button('All Concern').click();
  await expect(app.button('Apply')).toBeDisabled();
  await app.button('Jenis Kulit').click();
  const [first, second] = await page.getByRole('checkbox').allTextContents();
  // The second box is ticked before the first because the button's label later lists the names in
  // the order of ticking, not of display.
  await page.getByRole('checkbox').nth(1).click();
  await page.getByRole('checkbox').nth(0).click();
  await app.button('Apply').click();
  // Rating 4 becomes a half-open range: an average of 4.5 is in, 4.999 is out.
  const choices = {
    average_rating: [{ $gte: 4, $lt: 4.999 }],
    'user.skin_types.id': { $in: [expect.any(String), expect.any(String)] },
  };
  await expect.poll(() => lastFilter(LIST)).toMatchObject({ ...choices, is_verified_purchase: true });
  await expect.poll(() => lastFilter('/reviews/count')).toMatchObject(choices);
  await expect(tab(page, /^All/)).not.toHaveText('All (48)');

  // Ticks that were not applied narrow nothing, and all concerns can be chosen again beside the other choices.
  const concerns = app.button(`${second}, ${first}`);
  await concerns.click();
  await choice(page, 'All Concern').click();
  await closeSheet(page);
  // Finding the button by its old label again shows that closing the sheet without Apply left the
  // choices as they were.
  await concerns.click();
  await choice(page, 'All Concern').click();
  await app.button('Apply').click();
  await expect(app.button('All Concern')).toBeVisible();
  // The key itself contains dots. Passed as a plain string it would be read as a nested path,
  // which is never there, and the check would pass whatever was sent.
  await expect.poll(() => lastFilter(LIST)).not.toHaveProperty(['user.skin_types.id']);
  expect(await lastFilter(LIST)).toMatchObject({ average_rating: choices.average_rating });

  await app.button('Rating 4').click();
  await choice(page, 'Rating 1').click();
  await expect(app.text('No Result')).toBeVisible();
  await app.button('Reset filter').click();
  await expect(tab(page, /^All/)).toHaveText('All (48)');
  await expect(app.button('All Concern')).toBeVisible();
  await expect(tab(page, /^Shopper/)).toHaveAttribute('aria-selected', 'true');
  // Equality, not a partial match: the rating must be gone from the filter, while
  // is_verified_purchase stays because the Shopper tab is still selected.
  expect(await lastFilter(LIST)).toEqual({
    is_published: true,
    elastic_search: true,
    product_id: knownProduct('serum', 'id').id,
    is_verified_purchase: true,
  });
});

test('a sheet that grows at each tap keeps its title and its first row in place', async ({ app, page }) => {
  await showPhoneBars(page);
  await openProductReviews(app, 'shades', 'id');
  await app.button('All Concern').click();
  for (const group of ['Jenis Kulit', 'Warna Kulit', 'Undertone']) await app.button(group).click();
  await expect(page.getByRole('checkbox', { name: 'Neutral' })).toBeVisible();
  // The wheel acts on whatever lies under the pointer, so the pointer must be over the sheet's
  // rows before scrolling back to the top.
  await sheet(page).getByRole('checkbox').first().hover();
  await page.mouse.wheel(0, -2000);
  await expect(app.button('Close')).toBeInViewport({ ratio: 1 });
  await expect(sheet(page).getByText('All Concern')).toBeInViewport({ ratio: 1 });
});

test('the list goes on past a count that is too low, and sorts by likes', async ({ app, page, sandbox }) => {
  // Lists the offsets of the requests for pages of six; those with another limit yield an empty
  // array, which flatMap drops.
  const skips = async () =>
    (await sandbox.requests(LIST)).flatMap(({ query }) => (query.limit === '6' ? query.skip : []));
  async function scrollUntil(expected: string[]) {
    // Each retry goes up to the first card and down to the last one again, so the end of the list
    // comes into view anew. Only the start of the offsets is compared, so pages loaded beyond the
    // expected ones do no harm.
    await expect(async () => {
      await cards(page).first().scrollIntoViewIfNeeded();
      await cards(page).last().getByRole('button', { name: 'Share', exact: true }).scrollIntoViewIfNeeded();
      expect((await skips()).slice(0, expected.length)).toEqual(expected);
    }).toPass();
  }

  // A count of 3 is less than one page of six, so the offsets 6 and 12 can only appear if paging
  // doesn't stop at the count.
  await sandbox.answer('/reviews/count', 3);
  await openProductReviews(app, 'serum', 'id');
  await expect(tab(page, 'All (3)')).toBeVisible();
  await scrollUntil(['0', '6', '12']);

  await app.button('Most Relevant').click();
  await choice(page, 'Most Helpful').click();
  await expect.poll(async () => (await sandbox.requests(LIST)).at(-1)?.query.sort).toBe('-total_likes');
  // allTextContents does not wait, so the third button must be there before the labels are read.
  await expect(app.button(/^Helpful/).nth(2)).toBeVisible();
  // A label without a number counts as 0 likes.
  const likes = (await app.button(/^Helpful/).allTextContents()).map((text) => Number(/\d+/.exec(text) ?? 0));
  // sort works in place, hence the copy; sorting likes itself would make the comparison always
  // true.
  expect(likes).toEqual([...likes].sort((a, b) => b - a));
});

test('empty lists say so, and a guest must sign in to add the first review', async ({ app, sandbox }) => {
  await openProductReviews(app, 'unreviewed', 'id');
  await expect(app.text('No Trusted Review')).toBeVisible();
  await app.button('Add review').last().click();
  await app.expectRoute('LoginScreen', { sendGoBack: true });

  await stageReviews(sandbox, []);
  await openRecentReviews(app, 'id');
  await expect(app.text('No data found')).toBeVisible();
});

test('the list that invites her to write a first review shows it', async ({ app, page }) => {
  await openProductReviews(app, 'unreviewed', ACCOUNTS.sari);
  await app.button('Add review').last().click();
  await rateAll(page, 5);
  await app.button('Next').click();
  await app.expectRoute('WriteReviewScreen');
  await fillForm(page, words(150));
  await publish(app, page);
  await dialogButton(page, 'Close').click();
  await app.expectRoute('ReviewUserListScreen');
  await expect(cards(page)).toContainText(words(20));
  await expect(tab(page, 'All (1)')).toBeVisible();
});

test('in Vietnam the tab notes finish their sentences', async ({ app, page }) => {
  await openProductReviews(app, 'serum', 'vn');
  await tab(page, /^Người Mua Hàng/).click();
  // The end anchor makes the test fail if the note breaks off before its last words or has
  // anything after them.
  await expect(app.text(/đã mua sản phẩm này tại Tavrine\.$/)).toBeVisible();
  await tab(page, /^Chuyên Gia/).click();
  await expect(app.text(/bởi các Chuyên gia giàu kinh nghiệm/)).toBeVisible();
});

test('Vietnam asks for the products that are open for review there', async ({ app, page, sandbox }) => {
  await app.launch(ACCOUNTS.linh);
  await app.open('ReviewScreen', undefined, 'Review');
  await sandbox.received('"is_active_in_tavrine_vn":true,"is_you_might_love":true');
  await cards(page).first().waitFor();
  await pullToRefresh(page);
  // Matched as raw JSON, so the order of the keys matters, and the braces rule out a filter with
  // further conditions.
  await sandbox.received('{"is_reviewed":true,"is_active_in_review_vn":true}');
});

test('a review page names the nearest store that holds the picked variant', async ({ app, page }) => {
  const stock = page.getByText(/Stocks Available|Low in Stocks/).filter({ visible: true });
  const { id } = knownProduct('shades', 'id');
  await app.launch(ACCOUNTS.dewi);
  await app.open('DetailProductReviewScreen', { id }, 'Review');
  await app.button('Add to bag').last().click();
  // Adding without a variant must bring up this message; the stock text is expected once 'Brick
  // Red' is chosen.
  await expect(app.text('Ups! Kamu belum memilih variasi produk')).toBeVisible();
  await page.getByRole('radio', { name: 'Brick Red' }).click();
  await expect(stock).toBeVisible();
  await expect(app.text('In Store Pickup')).toBeVisible();
});

test('in Vietnam a review page asks by its own flag and looks for no store', async ({
  app,
  page,
  sandbox,
}) => {
  const { id } = knownProduct('serum', 'vn');
  await app.launch('vn');
  await app.open('DetailProductReviewScreen', { id }, 'Review');
  await sandbox.received('{"is_active_in_review_vn":true,"is_review":true}');
  await cards(page).first().waitFor();
  // Checked only after a card is visible, since an empty record proves nothing while the page is
  // still loading.
  expect(await sandbox.requests(`/products/${id}/stores`)).toEqual([]);
});
