import type { Locator, Page } from '@playwright/test';
import type { Account } from '@sandbox/data/accounts';
import { KNOWN } from '@sandbox/data/catalog/knownProducts';
import { knownProduct } from '@sandbox/data/catalog/products';
import { idOf } from '@sandbox/kit/random';
import type { SandboxControl } from '@sandbox/SandboxControl';
import type { App } from './support/App';
import { fillCart } from './support/cart';
import { shown } from './support/shown';
import { signIn } from './support/signIn';
import { ACCOUNTS, expect, test } from './support/test';

const { sari, linh, dewi } = ACCOUNTS;
const WISHLIST = 'GET /api/catalog/v3/users/me/wishlists';
const CREATE = 'POST /api/public/collections';
/** Public, with two pages of products. */
const MORNING = { title: 'Rutinitas Pagi Andalan', post: idOf(`post collection ${sari._id} 0`) };
const COVER_FILE = 'src/assets/images/common/collection-cover.png';

const tiles = (page: Page) => shown(page, 'article');
const pickerBoxes = (page: Page) => shown(page.getByTestId('paged-list'), 'checkbox');
const gridBoxes = (page: Page) => shown(page.getByTestId('product-grid'), 'checkbox');

const last = async (sandbox: SandboxControl, match: string) => (await sandbox.requests(match)).at(-1);
const makeExpert = (sandbox: SandboxControl, { _id }: Account) =>
  sandbox.command('member', { _id, is_expert_reviewer: true });

async function checkFirst(boxes: Locator, count: number) {
  for (let index = 0; index < count; index++) await boxes.nth(index).click();
}

async function describeCollection(page: Page, title: string) {
  await shown(page, 'textbox', 'Collection Name').fill(title);
  await shown(page, 'textbox', 'Description').fill('What I reach for every day');
}

async function cardAction(app: App, page: Page, action: string) {
  await app.button(`Collection options: ${MORNING.title}`).click();
  await shown(page, 'menuitem', action).click();
  await expect(shown(page, 'menu')).toHaveCount(0);
}

test('after the tour, filtered wishlist products become a private collection', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch(sari, { storage: { tourWishList: null } });
  await app.open('WishListScreen');
  // The file's first test waits for a fresh sandbox to make its data.
  await expect(app.text('Organize your wishlist')).toBeVisible({ timeout: 30_000 });
  await app.button('Next').click();
  await app.button('Done').click();
  await expect.poll(() => app.stored('tourWishList')).toBe('DONE');

  await app.button(/All Wishlist/).click();
  await expect(app.text('All Products (20)')).toBeVisible();
  // The next product moves under the second tap.
  await gridBoxes(page).first().dblclick({ delay: 50 });
  await expect(app.text('All Products (19)')).toBeVisible();
  await app.button('Skin Care').click();
  const heading = await app.text(/^Skin Care \(\d+\)$/).innerText();
  await test.step('a look at the other categories ticks the one that filters, and leaves its heading', async () => {
    await app.button('Categories').click();
    await expect(shown(page, 'checkbox', 'Skin Care')).toBeChecked();
    await app.button('Close').click();
    await expect(app.text(heading)).toBeVisible();
  });
  await app.button('Select Product').click();
  await checkFirst(gridBoxes(page), 3);
  await app.button('Add to collection').click();
  await app.button('Create New Collection').click();
  await describeCollection(page, 'Skin first');
  await expect(shown(page, 'switch')).not.toBeChecked();
  await app.button('Next').click();

  await expect(app.button(/^Remove ./)).toHaveCount(3);
  await app.button('Create').click();
  await expect(app.text('Produk berhasil ditambahkan ke collection baru')).toBeVisible();
  expect((await last(sandbox, CREATE))?.body).toMatchObject({
    title: 'Skin first',
    is_private: true,
    cover: { url: '' },
    products: [{}, {}, {}],
  });

  // The reload at focus, and the recount after an add, keep the filter.
  await expect(app.text(heading)).toBeVisible();
  await app.button('Select Product').click();
  await checkFirst(gridBoxes(page), 1);
  await app.button('Add to collection').click();
  await app.button(/Makeup ke Kantor/).click();
  await expect(app.text('Produk berhasil ditambahkan ke dalam collection')).toBeVisible();
  await expect(app.text(heading)).toBeVisible();
});

test('Vietnam sorts by its own stock, filters by sheet and removes in bulk', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch(linh);
  await app.open('YourWishlist');
  await expect(app.text('Tất cả sản phẩm (20)')).toBeVisible();
  expect((await last(sandbox, WISHLIST))?.query.sort).toBe('-is_in_stock_tavrine_vn');

  await app.button('Ngành hàng').click();
  await shown(page, 'checkbox', 'Makeup').click();
  await app.button('Áp dụng').click();
  await expect(app.text(/^Tất cả sản phẩm \(\d\)$/)).toBeVisible();
  await expect(app.button('Áp dụng')).toHaveCount(0);
  await app.button('Đặt lại').click();

  await app.button('Thương hiệu').click();
  await checkFirst(shown(page.getByRole('dialog'), 'checkbox'), 1);
  await app.button('Áp dụng').click();
  await expect
    .poll(async () => (await last(sandbox, WISHLIST))?.query.filter)
    .toMatch(/^{"brand.id":{"\$in":\[".+"\]}}$/);
  await app.button('Đặt lại').first().click();

  // The bag and the wishlist each keep their own rows while they load anew.
  await app.open('BagScreen');
  await expect(app.text('Trong Wishlist của bạn')).toBeVisible();
  await sandbox.hold(WISHLIST);
  await app.button(/^Quay lại/).click();
  await expect(gridBoxes(page).first()).toBeVisible();
  await app.open('BagScreen');
  await expect(app.text('Trong Wishlist của bạn')).toBeVisible();
  await sandbox.recover();
  await sandbox.release();
  await app.button(/^Quay lại/).click();
  await expect(app.text('Tất cả sản phẩm (20)')).toBeVisible();
  await app.button('Chọn sản phẩm').click();
  await checkFirst(gridBoxes(page), 2);
  await app.button('Xóa').click();
  await shown(page.getByRole('dialog'), 'button', 'Xóa').click();
  await expect(app.text('Tất cả sản phẩm (18)')).toBeVisible();

  await test.step('what follows those on show is not called empty while it loads', async () => {
    const empty = app.text(/^Wishlist này chưa có sản phẩm nào/);
    await expect(gridBoxes(page).first()).toBeVisible();
    await app.button('Chọn sản phẩm').click();
    await app.button('Chọn tất cả').click();
    await sandbox.hold(WISHLIST);
    await app.button('Xóa').click();
    await shown(page.getByRole('dialog'), 'button', 'Xóa').click();
    await expect(app.text('Tất cả sản phẩm (3)')).toBeVisible();
    await expect(shown(page, 'dialog')).toHaveCount(0);
    await expect(empty).toHaveCount(0);
    await sandbox.recover();
    await sandbox.release();
    await expect(gridBoxes(page)).toHaveCount(3);
  });
});

test('an expert publishes, features, edits and deletes a collection with a cover', async ({
  app,
  page,
  sandbox,
}) => {
  await makeExpert(sandbox, dewi);
  await app.launch(dewi);
  await app.open('NewsfeedScreen', undefined, 'Newsfeed');
  await app.button('Create a post').click();
  await app
    .text(/^Create Collection$/i)
    .last()
    .click();
  await describeCollection(page, 'Serum shelf');
  const chooser = page.waitForEvent('filechooser');
  await app.button('Upload image').click();
  await (await chooser).setFiles(COVER_FILE);
  await app.button('Crop & save').click();
  await expect(app.button('Change image')).toBeVisible();
  await app.button('Next').click();

  await shown(page, 'searchbox').fill('serum');
  await expect(app.text(/^\d+ product found$/)).toBeVisible();
  await checkFirst(pickerBoxes(page), 2);
  await expect(app.button('Create')).toBeDisabled();
  await pickerBoxes(page).nth(2).click();

  await sandbox.fail('/pre-signed-url', { times: 1 });
  await app.button('Create').click();
  await expect(app.text(/something issue/)).toBeVisible();
  expect(await sandbox.requests(CREATE)).toEqual([]);
  await app.button('Create').click();
  await app.button('View collection').click();
  expect((await last(sandbox, CREATE))?.body).toMatchObject({
    is_private: false,
    cover: { url: expect.stringMatching(/^http/) },
  });

  await expect(app.text('Products (3)')).toBeVisible();
  await app.button('Set as feature').click();
  await expect(app.button('Featured')).toBeVisible();
  await app.open('ProfileScreen', undefined, 'Profile');
  await expect(app.text("Dewi's Favorite")).toBeVisible();
  await app.text('Serum shelf').first().click();

  await shown(tiles(page).first(), 'button', 'remove product').click();
  await app.button('Remove').click();
  await expect(app.text('Products (2)')).toBeVisible();
  await app.button('Add more products').click();
  await shown(page, 'searchbox').fill('lip');
  await expect(app.text(/^\d+ product found$/)).toBeVisible();
  await checkFirst(pickerBoxes(page), 2);
  // What could not be added stays chosen, for another try.
  await sandbox.fail('PUT /api/public/collection/', { times: 1 });
  await app.button('Save').click();
  await expect(app.text(/went wrong/)).toBeVisible();
  await app.button('Save').click();
  await expect(app.text('Products (4)')).toBeVisible();

  await app.button('Edit Collection').click();
  await shown(page, 'textbox', 'Collection Name').fill('Night shelf');
  await sandbox.fail('PUT /api/public/collection/', { times: 1 });
  await app.button('Save').click();
  await expect(shown(page, 'heading', 'Serum shelf')).toBeVisible();

  // What was typed outlives the failure.
  await expect(app.button('Save')).toHaveCount(0);
  await app.button('Edit Collection').click();
  await expect(shown(page, 'textbox', 'Collection Name')).toHaveValue('Night shelf');
  await shown(page, 'switch').click();
  // The page reloads after an edit, and shows what was saved all the same.
  await sandbox.fail('GET /api/public/newsfeed/', { times: 1 });
  await app.button('Save').click();
  await expect(shown(page, 'heading', 'Night shelf')).toBeVisible();
  await expect(app.button('Featured')).toHaveCount(0);

  await expect(app.button('Save')).toHaveCount(0);
  await app.button('Edit Collection').click();
  await expect(shown(page, 'switch')).not.toBeChecked();
  await app.button('DELETE COLLECTION').click();
  await app.button('Yes').click();
  await expect(app.text('Collection berhasil dihapus')).toBeVisible();
  await app.expectRoute('ProfileScreen');
});

test('a collection whose answer is lost stands once, and one that was deleted is gone', async ({
  app,
  page,
  sandbox,
}) => {
  const failure = app.text(/^Failed|went wrong/);
  const cards = app.button(/^Collection options: Malam minggu/);
  async function create() {
    await app.button('Create New Collection').click();
    await describeCollection(page, 'Malam minggu');
    await app.button('Next').click();
    await checkFirst(pickerBoxes(page), 3);
    await app.button('Create').click();
  }
  await app.launch(dewi);
  await app.open('WishListScreen');
  await sandbox.lose(CREATE, { times: 1 });
  await create();
  await app.button('Later').click();
  await expect(cards).toHaveCount(1);

  await test.step('one of the same name, which never arrived, is not taken for the first', async () => {
    await sandbox.fail(CREATE, { times: 1 });
    await create();
    await expect(failure).toBeVisible();
    await app.expectRoute('CollectionAddProduct');
    await app.button('Back').click();
    await app.button('Discard').click();
    await expect(cards).toHaveCount(1);
    await expect(failure).toHaveCount(0);
  });

  await cards.click();
  await shown(page, 'menuitem', 'Edit Collection').click();
  await shown(page, 'textbox', 'Collection Name').fill('Malam minggu lagi');
  await sandbox.lose('PUT /api/public/collection/', { times: 1 });
  await app.button('Save').click();
  await expect(app.button('Collection options: Malam minggu lagi')).toBeVisible();

  await app.restart();
  await app.open('WishListScreen');
  await cards.click();
  await sandbox.lose('DELETE /api/public/collection/', { times: 1 });
  await shown(page, 'menuitem', 'Delete Collection').click();
  await app.button('Delete').click();
  await expect(app.text('Collection berhasil dihapus')).toBeVisible();
  await expect(cards).toHaveCount(0);
  await expect(failure).toHaveCount(0);
});

test('a visitor follows the owner, pages, buys through a conflict and keeps a product', async ({
  app,
  page,
  sandbox,
}) => {
  await fillCart(sandbox, dewi, { products: ['egift'] });
  await app.launch(dewi);
  await app.open('CollectionDetailsScreen', { id: MORNING.post });
  await app.button(/^Follow Sari/i).click();
  await expect(app.button(/^Unfollow Sari/)).toBeVisible();
  await expect(app.button('Edit Collection')).toHaveCount(0);

  const tile = tiles(page).first();
  await shown(tile, 'button', 'Add to bag').click();
  await expect(app.text('ATTENTION')).toBeVisible();
  await shown(page.getByRole('dialog'), 'button', 'Add to bag').click();
  await app.button(/^Continue shopping$/i).click();

  await shown(tile, 'checkbox', 'Wishlist').click();
  await expect(app.text('Success add to wishlist')).toBeVisible();
  await expect(app.text('Lihat Wishlist')).toHaveCount(0);

  await shown(tile, 'button', 'Add to collection').click();
  await shown(page, 'link', '+ Create New').click();
  await describeCollection(page, 'Borrowed ideas');
  await app.button('Next').click();
  await expect(app.button(/^Remove ./)).toHaveCount(1);
  await shown(page, 'searchbox').fill('lip');
  await expect(app.text(/^\d+ product found$/)).toBeVisible();
  await checkFirst(pickerBoxes(page), 2);
  await app.button('Create').click();
  await app.button('Later').click();

  await shown(tiles(page).nth(1), 'button', 'Add to collection').click();
  await shown(page, 'radio', /Borrowed ideas/).click();
  await app.button('Add to collection').last().click();
  await expect(app.text('Produk berhasil ditambahkan ke dalam collection')).toBeVisible();

  await expect(async () => {
    await page.mouse.move(8, 400);
    await page.mouse.wheel(0, 1200);
    expect((await last(sandbox, 'GET /api/public/collection/'))?.query).toMatchObject({
      skip: '20',
      limit: '20',
    });
  }).toPass({ intervals: [200] });

  await test.step('another collection in another tab takes nothing from this one', async () => {
    await app.open('CollectionDetailsScreen', { id: idOf(`post collection ${sari._id} 1`) }, 'Review');
    await expect(app.text('Products (3)')).toBeVisible();
    const { length } = await sandbox.requests('GET /api/public/');
    await app.receive('back', undefined);
    await app.button('Shop').last().click();
    await app.expectRoute('CollectionDetailsScreen', { id: MORNING.post });
    await expect(tiles(page).last()).toBeVisible();
    const since = (await sandbox.requests('GET /api/public/')).slice(length);
    expect(since.filter(({ path }) => /collection|newsfeed\//.test(path))).toEqual([]);
  });
});

test('a guest fills the bag, but must sign in to keep a product', async ({ app, page, sandbox }) => {
  await app.launch('id');
  await app.open('CollectionDetailsScreen', { id: MORNING.post });
  const tile = tiles(page).first();
  await shown(tile, 'button', 'Add to bag').click();
  await app.button(/^Continue shopping$/i).click();

  for (const control of [shown(tile, 'checkbox', 'Wishlist'), shown(tile, 'button', 'Add to collection')]) {
    await control.click();
    await app.expectRoute('LoginScreen', { sendGoBack: true });
    await app.button('Back, Login').click();
  }

  // The page that she comes back to loads anew, with what she likes and keeps.
  await shown(tile, 'checkbox', 'Wishlist').click();
  await signIn(page, dewi);
  await app.expectRoute('CollectionDetailsScreen');
  for (const part of ['newsfeed', 'collection'])
    await expect
      .poll(async () => (await last(sandbox, `GET /api/public/${part}/`))?.headers.authorization)
      .toBeTruthy();
});

test('a card shares a story only while its collection is public, and asks before deleting', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch(sari);
  await app.open('WishListScreen');
  await cardAction(app, page, 'Share');
  await app.button('Copy Link').click();
  await expect
    .poll(async () => JSON.stringify(await app.sent('clipboard')))
    .toContain(`/collection/${MORNING.post}`);

  await cardAction(app, page, 'Share');
  await app.button('IG Story').click();
  await app.button('Next').click();
  await app.button('CHOOSE THIS!').click();
  await shown(page, 'radio', '4').click();
  await checkFirst(shown(page, 'checkbox'), 3);
  await expect(app.button(/^Share$/i)).toBeDisabled();
  await shown(page, 'checkbox').nth(3).click();
  await app.button(/^Share$/i).click();
  await expect
    .poll(() => app.sent('shareToApp'))
    .toMatchObject([{ stickerImage: expect.stringMatching(/^data:image\/png/) }]);
  await app.button('Close').click();
  await app.button('Yes').click();

  await sandbox.fail('PUT /api/public/collection/', { times: 1 });
  await cardAction(app, page, 'Make Private');
  await cardAction(app, page, 'Make Private');
  await expect(app.text('Collection berhasil diatur menjadi private')).toBeVisible();
  await app.button(`Collection options: ${MORNING.title}`).click();
  await expect(shown(page, 'menuitem')).toHaveText(['Edit Collection', 'Make Public', 'Delete Collection']);

  await shown(page, 'menuitem', 'Delete Collection').click();
  await expect(app.text('DELETE COLLECTION')).toBeVisible();
  expect(await sandbox.requests('DELETE /api/public')).toEqual([]);
  await app.button('Delete').click();
  await expect(app.text(MORNING.title)).toHaveCount(0);
});

test('a removal takes the wished shade alone, and nothing that the filter hides', async ({
  app,
  page,
  sandbox,
}) => {
  const { token } = await sandbox.sessionOf(dewi);
  const [lipstick, serum] = [knownProduct('shades', 'id'), knownProduct('serum', 'id')];
  const shades = lipstick.combinations;
  for (const [{ id }, combination] of [
    [lipstick, shades.at(0)],
    [serum, serum.default_combination],
    [lipstick, shades.at(-1)],
  ] as const)
    await page.request.post(`${sandbox.origin}/api/catalog/v3/users/me/wishlists`, {
      headers: { Authorization: `Bearer ${token}`, 'VEL-PLATFORM': dewi.market },
      data: { product_id: id, product_combination_id: combination?._id },
    });
  await app.launch(dewi);
  await app.open('YourWishlist');
  await app.button('Select Product').click();
  await checkFirst(gridBoxes(page), 2);
  await app.button('Makeup').click();
  await expect(app.text('Makeup (2)')).toBeVisible();
  await app.button('Delete').click();
  await shown(page.getByRole('dialog'), 'button', 'Remove').click();

  await expect(app.text('Makeup (1)')).toBeVisible();
  await app.button('reset filter').click();
  await expect(app.text('All Products (2)')).toBeVisible();
  for (const { name } of [serum, lipstick]) await expect(app.text(name)).toBeVisible();
});

test('an e-gift card is refused a place in a collection', async ({ app, page, sandbox }) => {
  const { token } = await sandbox.sessionOf(dewi);
  await page.request.post(`${sandbox.origin}/api/catalog/v3/users/me/wishlists`, {
    headers: { Authorization: `Bearer ${token}`, 'VEL-PLATFORM': dewi.market },
    data: { product_id: KNOWN.egift },
  });
  await app.launch(dewi);
  await app.open('YourWishlist');
  await app.button('Select Product').click();
  await checkFirst(gridBoxes(page), 1);
  await app.button('Add to collection').click();
  await expect(app.text('Produk e-Gift Card tidak dapat dimasukkan ke dalam collection')).toBeVisible();
  await expect(shown(page, 'dialog')).toHaveCount(0);
});

test('a gift card that stands in a collection all the same asks for its design and recipient', async ({
  app,
  page,
  sandbox,
}) => {
  const { token } = await sandbox.sessionOf(dewi);
  const card = knownProduct('egift', 'id');
  const products = [card, knownProduct('serum', 'id'), knownProduct('cleanser', 'id')];
  const answer = await page.request.post(`${sandbox.origin}/api/public/collections`, {
    headers: { Authorization: `Bearer ${token}`, 'VEL-PLATFORM': dewi.market },
    data: { title: 'Kado', description: 'Untuk teman', products },
  });
  const { data: collection } = await answer.json();
  await app.launch('id');
  await app.open('CollectionDetailsScreen', { id: collection.newsfeed_id });
  const tile = shown(page, 'article', card.name);
  for (const way of [shown(tile, 'button', 'Add to bag'), shown(tile, 'link')]) {
    await way.click();
    await app.expectRoute('ProductDetailEGiftStepOneScreen', { slug: card.slug });
    await app.button(/^Back/).click();
    await app.expectRoute('CollectionDetailsScreen');
  }
});

test("a tile's heart offers the collections", async ({ app, page }) => {
  await app.launch(sari);
  await app.open('NewArrivalScreen');
  await page
    .getByRole('checkbox', { name: 'Wishlist', checked: false })
    .filter({ visible: true })
    .first()
    .click();
  await app.button(new RegExp(MORNING.title)).click();
  await expect(app.text(/Produk berhasil dimasukkan ke dalam/)).toBeVisible();
});

test("a guest's overview lists nobody's collections", async ({ app, sandbox }) => {
  await app.launch('id');
  await app.open('WishListScreen');
  await expect(app.button('Create New Collection')).toBeVisible();
  await expect(app.button(/All Wishlist/)).toHaveCount(0);
  expect(await sandbox.requests('/api/public/collections')).toEqual([]);

  // Before she fills in a collection, not after.
  await app.button('Create New Collection').click();
  await app.expectRoute('LoginScreen', { sendGoBack: true });
});

test('whoever comes back from the choice of products finds what she wrote, until she discards it', async ({
  app,
  page,
}) => {
  const name = shown(page, 'textbox', 'Collection Name');
  await app.launch(dewi);
  await app.open('WishListScreen');
  await app.button('Create New Collection').click();
  await describeCollection(page, 'Malam minggu');
  await app.button('Next').click();
  await app.expectRoute('CollectionAddProduct');
  await app.button('Back').click();

  await app.button('Create New Collection').click();
  await expect(name).toHaveValue('Malam minggu');
  await app.button('Next').click();
  await checkFirst(pickerBoxes(page), 1);
  await app.button('Back').click();
  await app.button('Discard').click();
  await app.button('Create New Collection').click();
  await expect(name).toHaveValue('');
});
