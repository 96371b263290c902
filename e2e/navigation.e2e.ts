import type { Locator, Page } from '@playwright/test';
import { brandNamed } from '@sandbox/data/catalog/brands';
import { categoryNamed } from '@sandbox/data/catalog/categories';
import { knownProduct } from '@sandbox/data/catalog/products';
import { community } from '@sandbox/data/members';
import { orderId } from '@sandbox/data/orders/knownOrders';
import { idOf } from '@sandbox/kit/random';
import { branchLink } from './support/branchLink';
import { fillCart } from './support/cart';
import { field } from './support/forms';
import { tiles } from './support/productLists';
import { scrollUntil } from './support/scroll';
import { shown, tab } from './support/shown';
import { signIn } from './support/signIn';
import { ACCOUNTS, expect, test } from './support/test';

const webPage = (page: Page) => page.locator('iframe:visible').contentFrame();
const tabBar = (page: Page) => page.getByRole('navigation');

test('a guest walks the tabs, meets the sign-in on two of them and goes back the way she came', async ({
  app,
  page,
}) => {
  await app.launch('id');
  await expect(tabBar(page)).toHaveText(/Shop.*Review.*Scan.*Newsfeed.*My Profile/);

  await app.button('Newsfeed').click();
  await expect(app.text('Newsfeed')).toHaveCount(2);
  for (const tab of ['Scan', 'My Profile']) {
    await tabBar(page).getByRole('button', { name: tab }).click();
    await app.expectRoute('LoginScreen');
    await expect(tabBar(page)).toBeHidden();
    await app.receive('back', undefined);
    await app.expectRoute('NewsfeedScreen');
  }

  await app.receive('back', undefined);
  await app.expectRoute('ShopScreen');
  await expect(app.text('Newsfeed')).toHaveCount(1);
  const lines = await app.sent('crashlytics.log');
  expect(lines.slice(0, 3)).toEqual(['App mounted.', 'NewsfeedScreen mounted.', 'LoginScreen mounted.']);
});

test('a sign-in begun outside the feed comes back there, and leaves its form on no tab', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch('id');
  await app.button('Review').click();
  await app.open('CollectionDetailsScreen', { id: idOf(`post collection ${ACCOUNTS.sari._id} 0`) }, 'Review');
  await shown(page, 'button', 'Like').first().click();
  await sandbox.hold('/auth/login');
  await signIn(page, ACCOUNTS.dewi);
  await sandbox.received('/auth/login');
  await app.open('HelpCenterScreen', undefined, 'Shop');
  await sandbox.release();
  await expect.poll(async () => (await app.session()).authenticated).toBe(true);

  await app.closeScreens();
  await app.button('Review').click();
  await app.expectRoute('CollectionDetailsScreen');
  await app.closeScreens();
  await app.button('Newsfeed').click();
  await app.expectRoute('NewsfeedScreen');
});

test('a guest who is sent to sign in finds one sign-in, also where she has seen it before', async ({
  app,
  page,
}) => {
  await app.launch('id');
  await tabBar(page).getByRole('button', { name: 'My Profile' }).click();
  await app.expectRoute('LoginScreen');
  await app.receive('back', undefined);
  await app.open('SearchReviewResult', { searchValue: ACCOUNTS.dewi.user_name, activeTab: 3 }, 'Review');
  await page.getByTestId('found-user').getByRole('button').first().click();
  await app.expectRoute('LoginScreen', { sendGoBack: true });
  await app.receive('back', undefined);
  await app.expectRoute('SearchReviewResult');
});

test('a page keeps its tab or keyword under another one of its kind', async ({ app, page }) => {
  await app.launch('id');
  for (const list of ['BestSellerScreen', 'NewArrivalScreen'] as const) {
    const shampoo = tiles(page).filter({ hasText: 'Shampoo' }).first();
    await app.open(list);
    await scrollUntil(page, tab(page, 'HAIR CARE'));
    await tab(page, 'HAIR CARE').click();
    await expect(shampoo).toBeVisible();
    await app.open('HelpCenterScreen');
    await app.open(list);
    await scrollUntil(page, tab(page, 'HAIR CARE'));
    await expect(tab(page, 'HAIR CARE')).toHaveAttribute('aria-selected', 'false');
    await expect(tiles(page).first()).toBeVisible();
    await app.receive('back', undefined);
    await app.expectRoute('HelpCenterScreen');
    await app.receive('back', undefined);
    await expect(tab(page, 'HAIR CARE')).toHaveAttribute('aria-selected', 'true');
    await expect(shampoo).toBeVisible();
  }

  for (const source of ['ShopScreen', 'ReviewScreen'] as const) {
    await app.open('ExpByBrandsScreen', { source });
    await tab(page, 'BRAND ORIGINS').click();
    await app.open('HelpCenterScreen');
    await app.open('ExpByBrandsScreen', { source });
    await expect(tab(page, 'BRAND NAME')).toHaveAttribute('aria-selected', 'true');
    await app.receive('back', undefined);
    await app.expectRoute('HelpCenterScreen');
    await app.receive('back', undefined);
    await expect(tab(page, 'BRAND ORIGINS')).toHaveAttribute('aria-selected', 'true');
  }

  const article = app.text('Cara Memilih Serum Sesuai Jenis Kulit');
  await app.open('ShowAllContent', { type: 'article', searchValue: 'serum' }, 'Review');
  await expect(article).toBeVisible();
  await app.open('SearchReviewResult', { searchValue: 'makeup', activeTab: 2 }, 'Review');
  await expect(page.getByText('3 articles found')).toBeVisible();
  await app.receive('back', undefined);
  await expect(article).toBeVisible();
});

test('a review category keeps its sort and its place under another one', async ({ app, page }) => {
  const newest = app.button('Terbaru');
  const grid = page.getByTestId('product-grid').filter({ visible: true });
  const open = (title: string) =>
    app.open('CategoriesScreen', { title, categoryMain: categoryNamed(title) }, 'Review');
  await app.launch('id');
  await open('Skin Care');
  await newest.click();
  await expect(tiles(page).nth(5)).toBeVisible();
  // Not at the list's end, which moves by a few points once the last rows are measured.
  const place = await grid.evaluate((list) => {
    list.scrollTop = 1500;
    return list.scrollTop;
  });
  expect(place).toBe(1500);
  await open('Hair Care');
  await expect(app.text('Discover More in Hair Care')).toBeVisible();
  await expect(newest).toHaveAttribute('aria-pressed', 'false');
  await app.receive('back', undefined);
  await expect(newest).toHaveAttribute('aria-pressed', 'true');
  expect(await grid.evaluate((list) => list.scrollTop)).toBe(place);
});

// A list that began at its top after every product would have her scroll there again for each one she looks at.
test("the review side's search keeps its place while she looks at what it found", async ({ app, page }) => {
  const grid = page.getByTestId('product-grid').filter({ visible: true });
  await app.launch('id');
  await app.open('SearchReviewResult', { searchValue: 'serum' }, 'Review');
  const sixth = tiles(page).nth(5);
  await sixth.scrollIntoViewIfNeeded();
  const place = await grid.evaluate((list) => list.scrollTop);
  expect(place).toBeGreaterThan(0);
  await sixth.click();
  await app.expectRoute('ProductDetailScreen');
  await app.open('SearchReviewResult', { searchValue: 'lipstick' }, 'Review');
  await expect(tiles(page).first()).toContainText(/lip/i);
  await app.receive('back', undefined);
  await app.expectRoute('ProductDetailScreen');
  await app.receive('back', undefined);
  await expect(tiles(page).first()).toContainText(/serum/i);
  expect(await grid.evaluate((list) => list.scrollTop)).toBe(place);
});

for (const [list, name, detail] of [
  ['YourWishlist', 'Midnight Repair Essence', 'ProductDetailScreen'],
  ['WishListScreen', 'Ingin Dicoba', 'CollectionDetailsScreen'],
] as const)
  test(`${list} keeps its place while she looks at something of a further page`, async ({ app, page }) => {
    const last = app.text(name);
    const place = async () => (await last.boundingBox())?.y;
    await app.launch(ACCOUNTS.sari);
    await app.open(list);
    await scrollUntil(page, last);
    await last.scrollIntoViewIfNeeded();
    const before = await place();
    await last.click();
    await app.expectRoute(detail);
    const reload = page.waitForResponse(/\/wishlists\?/);
    await app.receive('back', undefined);
    await reload;
    await page.waitForLoadState('networkidle');
    expect(await place()).toBe(before);
  });

// Whoever goes from friend to friend would otherwise begin each of their lists anew on the way back.
test("a follow list keeps its place while she looks at another member's", async ({ app, page, sandbox }) => {
  const { sari } = ACCOUNTS;
  const ids = community(sari.market).slice(0, 30);
  const { token } = await sandbox.sessionOf(sari);
  const headers = { Authorization: `Bearer ${token}` };
  await page.request.post(`${sandbox.origin}/api/public/user/follow`, { headers, data: { ids } });
  await app.launch(sari);
  await app.open('FollowListScreen', { userID: sari._id, isFromFollowing: true, title: 'Following' });
  const row = app.text(`@${ids[24]?.user_name}`);
  await scrollUntil(page, row);
  await row.scrollIntoViewIfNeeded();
  const place = async () => (await row.boundingBox())?.y;
  const before = await place();
  await row.click();
  await shown(page, 'link', /Following$/).click();
  await app.expectRoute('FollowListScreen');
  await expect(shown(page, 'listitem').first()).toBeVisible();
  await app.receive('back', undefined);
  await app.expectRoute('UserProfileScreen');
  const reload = page.waitForResponse(/followee/);
  await app.receive('back', undefined);
  await reload;
  await page.waitForLoadState('networkidle');
  expect(await place()).toBe(before);
});

test("the bag's strip of the wishlist keeps its place, too", async ({ app, page, sandbox }) => {
  await fillCart(sandbox, ACCOUNTS.sari, { products: ['serum'] });
  await app.launch(ACCOUNTS.sari);
  await app.open('BagScreen');
  const title = app.text('In Your Wishlist');
  await expect(async () => {
    await title.evaluate((heading) => heading.scrollIntoView({ block: 'center' }));
    await page.mouse.move(200, ((await title.boundingBox())?.y ?? 0) + 120);
    await page.mouse.wheel(600, 0);
    expect((await sandbox.requests('/wishlists?')).length).toBeGreaterThan(2);
  }).toPass({ intervals: [200] });
  const last = tiles(page).last();
  const product = tiles(page).filter({ hasText: (await last.textContent()) ?? '' });
  await last.click({ position: { x: 60, y: 60 } });
  await app.expectRoute('ProductDetailScreen');
  const reload = page.waitForResponse(/\/wishlists\?/);
  await app.receive('back', undefined);
  await reload;
  await page.waitForLoadState('networkidle');
  await expect(product).toBeInViewport();
});

test('in Vietnam a member has the stores and the scanner, and the bar returns with a first screen', async ({
  app,
  page,
}) => {
  await app.launch(ACCOUNTS.linh);
  await tabBar(page).getByRole('button', { name: 'Cửa Hàng' }).click();
  await app.expectRoute('OurStoreScreen');
  await tabBar(page).getByRole('button', { name: 'Quét' }).click();
  await app.expectRoute('ScanProductScreen');
  await expect(tabBar(page)).toBeHidden();
  await app.receive('back', undefined);
  await app.expectRoute('OurStoreScreen');

  await app.open('ProfileEditScreen', {}, 'Profile');
  await app.expectRoute('ProfileEditScreen');
  await expect(tabBar(page)).toBeHidden();
  await app.receive('back', undefined);
  await app.expectRoute('ProfileScreen');
  await expect(tabBar(page)).toBeVisible();
});

test('the tabs stay locked until the home tour has ended', async ({ app, page, sandbox }) => {
  await app.launch('id', { storage: { tourHomeShop: null } });
  const review = tabBar(page).getByRole('button', { name: 'Review' });
  // By keyboard, since the tour covers the bar.
  await review.press('Enter');
  await app.expectRoute('ShopScreen');
  // Who came by a link to another tab has not met the tour, and is free.
  const toReviews = {
    category_name: 'tab',
    screen_name: 'review',
    $desktop_url: 'https://www.tavrine.example/review',
  };
  await app.receive('link', await branchLink(sandbox, toReviews));
  await app.expectRoute('ReviewScreen');
  await tabBar(page).getByRole('button', { name: 'Newsfeed' }).click();
  await app.expectRoute('NewsfeedScreen');

  await page.evaluate(() => localStorage.setItem('tourHomeShop', 'DONE'));
  await app.restart();
  await review.press('Enter');
  await app.expectRoute('ReviewScreen');
  expect(await app.sent('crashlytics.log')).toEqual(['App mounted.', 'ReviewScreen mounted.']);
});

test('an invitation waits for the end of the first launch, and the home tour for that of the registration', async ({
  app,
  page,
}) => {
  await app.launchFresh({ answers: { permissions: { location: 'denied' } } });
  await app.receive('link', 'https://www.tavrine.example/register/SARI1');
  await app.button('Deny').click();
  await app.button('Indonesia').click();
  await app.button('SKIP').click();
  await app.expectRoute('RegisterScreen', { referral_code: 'SARI1' });
  await field(page, 'First Name').fill('Nina');
  await app.receive('link', 'https://www.tavrine.example/register/DEWI2');
  await expect(field(page, /Referral/)).toHaveValue('DEWI2');
  await expect(field(page, 'First Name')).toHaveValue('Nina');
  await shown(page, 'link', 'Login').click();
  await app.expectRoute('LoginScreen');

  await app.open('ShopScreen');
  await expect(app.text('Shop at Tavrine')).toBeVisible();
});

test('a link’s page opens in the tab in front, covers what is under it, and is returned to', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch('id');
  const chat = await branchLink(sandbox, { category_name: 'chat_with_us' });
  await tabBar(page).getByRole('button', { name: 'Newsfeed' }).click();
  await app.receive('link', chat);
  await expect(app.text('Chat with Us')).toBeVisible();
  await expect(tabBar(page)).toBeHidden();

  await app.open('HelpCenterScreen', undefined, 'Newsfeed');
  await app.open('WebViewScreen', { url: `${sandbox.origin}/web/shop/careers?team=stores` });
  await expect(webPage(page).getByRole('heading', { name: 'Career' })).toBeVisible();
  await expect(app.text('KIVO by Tavrine')).toBeVisible();
  await expect(app.text('Help Center')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Reload' })).toHaveCount(1);

  await app.receive('link', chat);
  await app.button(/Chat with Us/).click();
  await app.expectRoute('NewsfeedScreen');
  await expect(tabBar(page)).toBeVisible();
});

test('what the pages of a tab lead to opens in that tab, so going back returns to them', async ({
  app,
  page,
  sandbox,
}) => {
  const back = () => app.button(/^(Back|Quay lại)/).click();

  await test.step('the order of a notification', async () => {
    await app.launch(ACCOUNTS.sari);
    const object = { id: orderId('delivered'), kivo_state: 'Delivered' };
    await sandbox.answer('GET /users/me/notifications?', [
      { _id: '1', notification_category: 'pesanan', title_text: 'Sampai', object },
    ]);
    for (const [tab, home] of [
      ['Review', 'ReviewScreen'],
      ['Newsfeed', 'NewsfeedScreen'],
    ] as const) {
      await tabBar(page).getByRole('button', { name: tab }).click();
      await app.button(/^Notifications/).click();
      await app.text('Sampai').click();
      await app.expectRoute('OrderDetailScreen');
      await back();
      await app.expectRoute('NotificationCenterScreen');
      await back();
      await app.expectRoute(home);
    }
  });

  await test.step('the second step of a gift card from the profile', async () => {
    const { name: title, slug } = knownProduct('egift', 'id');
    await app.open('ProductDetailEGiftStepOneScreen', { title, slug }, 'Profile');
    for (const choice of ['Card design 2', 'Rp250.000']) await shown(page, 'radio', choice).click();
    await app.button('Next').click();
    await app.expectRoute('ProductDetailEGiftStepTwoScreen');
    await back();
    await back();
    await app.expectRoute('ProfileScreen');
  });

  await test.step('a product in the bag of the Store tab', async () => {
    await fillCart(sandbox, ACCOUNTS.linh, { products: ['serum'] });
    await app.launch(ACCOUNTS.linh);
    await tabBar(page).getByRole('button', { name: 'Cửa Hàng' }).click();
    await app.open('BagScreen', undefined, 'Store');
    await shown(page, 'link', new RegExp(knownProduct('serum', 'vn').name))
      .first()
      .click();
    await app.expectRoute('ProductDetailScreen');
    await app.receive('back', undefined);
    await app.expectRoute('BagScreen');
    await app.receive('back', undefined);
    await app.expectRoute('OurStoreScreen');
  });
});

test('a link to the Vietnamese site switches market and language before its page opens', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch('id');
  const link = await branchLink(sandbox, {
    category_name: 'chat_with_us',
    $desktop_url: 'https://vn.tavrine.example/live-chat',
    '~channel': 'zalo',
    '~feature': 'share',
    '~campaign': 'tet',
  });

  await page.goto(link);
  await app.button(/Chat with Us/).click();
  await expect(tabBar(page)).toHaveText(/Mua Sắm.*Đánh Giá.*Quét.*Cửa Hàng/);
  expect(await app.stored('UTM_DATA')).toContain('"utm_campaign":"tet"');
  await expect(page.getByRole('heading', { name: 'chăm sóc chuyên sâu' })).toBeAttached();
});

test('in another market the badges and the prices in the bag are that market’s', async ({ app, sandbox }) => {
  const toVietnam = await branchLink(sandbox, {
    category_name: 'best_seller',
    $desktop_url: 'https://vn.tavrine.example',
  });
  const badge = (name: RegExp) => app.button(name).first();
  await app.launch('id');
  await app.open('ProductDetailScreen', { slug: knownProduct('serum', 'id').slug });
  await app.button('Add to bag').last().click();
  await app.button(/^Continue shopping$/i).click();
  await app.receive('link', toVietnam);
  await app.expectRoute('BestSellerScreen');
  await expect(badge(/^Giỏ hàng/)).toHaveText('1');
  await app.open('BagScreen');
  await expect(app.text('240.000 ₫').first()).toBeVisible();
  await expect(app.text(/150\.000/)).toHaveCount(0);

  await fillCart(sandbox, ACCOUNTS.sari, { products: ['serum'] });
  await app.launch(ACCOUNTS.sari);
  await expect(badge(/^Shopping bag/)).toHaveText('1');
  await app.receive('link', toVietnam);
  await app.expectRoute('BestSellerScreen');
  await expect(badge(/^Giỏ hàng/)).toHaveText('');

  await app.open('MapLocalizationScreen', undefined, 'Profile');
  await app.button('Indonesia').click();
  await app.expectRoute('ProfileScreen');
  await expect(badge(/^Notifications/)).toHaveText(/^[1-9]/);
});

test('a dead link opens not-found, and a link to the profile leads there through the sign-in', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch('id');
  await app.receive('link', 'kivo://tavrine.example/no-such-category');
  await app.expectRoute('NotFound404Screen');
  await app.receive('back', undefined);
  await app.button('Best Seller').click();
  await app.expectRoute('BestSellerScreen');

  await expect.poll(() => app.stored('fcmToken')).toBe('preview-push-token');
  await app.receive('link', await branchLink(sandbox, { screen_name: 'profile' }));
  await signIn(page, ACCOUNTS.sari);
  await app.expectRoute('ProfileScreen');
  await expect(tabBar(page)).toBeVisible();
  const [saved] = await sandbox.received('/push-notification/save-token');
  expect(saved?.body).toMatchObject({ token: 'preview-push-token' });
});

test('web pages are signed in with the member, reload together, and forget her once she has left', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch(ACCOUNTS.sari);
  await app.open('ChatWithUsScreen');
  await app.open('HelpCenterScreen');
  await expect(webPage(page).getByRole('heading', { name: 'How can we help?' })).toBeVisible();
  await expect(webPage(page).getByText('Signed in as Sari')).toBeVisible();

  const loads = (await app.sent('webView')).length;
  await app.button('Reload').click();
  expect((await app.sent('webView')).slice(loads)).toMatchObject([
    { url: `${sandbox.origin}/web/shop/live-chat` },
    { url: `${sandbox.origin}/web/community/page/help?appsmode=1` },
  ]);

  await app.launch('vn');
  await app.open('HelpCenterScreen');
  await expect(webPage(page).getByRole('heading', { name: 'Chúng tôi có thể giúp gì?' })).toBeVisible();
  await expect(webPage(page).getByText('Bạn chưa đăng nhập')).toBeVisible();
});

test('start-up loads the home, with the exclusive banners in Vietnam, and identifies the member', async ({
  app,
  sandbox,
}) => {
  await app.launch('vn');
  await sandbox.received('/banners/all', 2);
  await sandbox.received('/navigation-menus');
  expect(await app.sent('insider.init')).toHaveLength(1);

  await app.launch(ACCOUNTS.sari);
  await expect
    .poll(() => app.sent('insider.login'))
    .toMatchObject([{ identifiers: { userId: ACCOUNTS.sari._id } }]);
});

test('an unfinished profile completion signs the member out once', async ({ app, page }) => {
  await app.launch(ACCOUNTS.sari, { storage: { isOnCompleteProfileFlow: 'true' } });
  await expect.poll(async () => (await app.sent('insider.logout')).length).toBe(1);
  expect(await app.stored('isOnCompleteProfileFlow')).toBeNull();
  expect(await app.sent('insider.login')).toEqual([]);

  await tabBar(page).getByRole('button', { name: 'My Profile' }).click();
  await app.expectRoute('LoginScreen');
});

test('order pushes are shown, in front or not, and marketing ones go only to their SDK', async ({
  app,
  page,
}) => {
  const order = { type: 'order', message_title: 'Shipped', message_body: 'On its way' };
  const shown = { title: 'Shipped', body: 'On its way', channel: { id: 'order-history' } };
  await app.launch('id', { answers: { permissions: { notifications: 'denied' } } });
  await expect.poll(() => app.stored('fcmToken')).toBe('preview-push-token');

  await app.receive('push', order);
  await app.receive('push', { source: 'Insider', camp_id: '7' });
  await page.evaluate(() => Object.defineProperty(document, 'hidden', { value: true }));
  await app.receive('push', order);

  expect(await app.sent('notification')).toMatchObject([shown, shown]);
  expect(await app.sent('insider.handleNotification')).toEqual([{ source: 'Insider', camp_id: '7' }]);
});

test('with notifications refused no token is kept and the app goes on', async ({ app, page }) => {
  await app.launch('id', {
    answers: { permissions: { notifications: 'denied' }, permissionPrompt: 'denied' },
  });
  await tabBar(page).getByRole('button', { name: 'Review' }).click();
  await app.expectRoute('ReviewScreen');
  expect(await app.stored('fcmToken')).toBeNull();
});

test('a profile completion can be left for good, wherever it was begun', async ({ app, page, sandbox }) => {
  await sandbox.command('member', { _id: ACCOUNTS.dewi._id, is_profile_created: false });
  await app.launch(ACCOUNTS.dewi);

  await test.step('from a category of the Review tab, before the Profile tab was ever shown', async () => {
    await app.open('ExpByCategoriesScreen', { source: 'ReviewScreen' }, 'Review');
    for (const name of ['Toner', 'Complete now!']) await shown(page, 'link', name).click();
    await app.button('Skip').click();
    await app.expectRoute('ProfileScreen');
    await tabBar(page).getByRole('button', { name: 'Review' }).click();
    await app.expectRoute('CategoriesScreen');
  });

  await test.step('from the profile itself', async () => {
    await app.open('ProfileScreen');
    await shown(page, 'link', 'Complete now!').click();
    await app.button('Skip').click();
    await app.expectRoute('ProfileScreen');
    await expect(tabBar(page)).toBeVisible();
  });

  await test.step('from a product of the Newsfeed tab', async () => {
    await app.open('ProductDetailScreen', { slug: knownProduct('serum', 'id').slug }, 'Newsfeed');
    await app.button(/\+150/).click();
    await app.button('Skip').click();
    await app.expectRoute('ProductDetailScreen');
    await app.receive('back', undefined);
    await app.expectRoute('NewsfeedScreen');
  });
});

test('a guest on My Profile keeps the page of a link, whether she signs in for it or was signing in already', async ({
  app,
  page,
  sandbox,
}) => {
  const serum = knownProduct('serum', 'id');
  const openLink = async () => {
    await app.receive('link', `https://www.tavrine.example/skin/serum/${serum.slug}`);
    await app.expectRoute('ProductDetailScreen', { slug: serum.slug });
  };
  await app.launch('id');
  await tabBar(page).getByRole('button', { name: 'My Profile' }).click();
  await openLink();
  await shown(page, 'checkbox', 'Wishlist').first().click();
  await signIn(page, ACCOUNTS.dewi);
  await app.expectRoute('ProductDetailScreen', { slug: serum.slug });

  await app.launch('id');
  await tabBar(page).getByRole('button', { name: 'My Profile' }).click();
  await sandbox.hold('/auth/login');
  await signIn(page, ACCOUNTS.dewi);
  await sandbox.received('/auth/login', 2);
  await openLink();
  await sandbox.release();
  await expect(app.text(/^Login Successful/)).toBeVisible();
  await expect(app.text(/^Login Successful/)).toBeHidden();
  await app.expectRoute('ProductDetailScreen', { slug: serum.slug });
});

test('a guest who browses from the sign-in page keeps her page, and a new password leads back to that sign-in', async ({
  app,
  page,
}) => {
  const { slug } = knownProduct('serum', 'id');
  await app.launch('id');
  await tabBar(page).getByRole('button', { name: 'My Profile' }).click();
  await shown(page, 'link', 'Forgot Password?').click();
  await app.receive('link', 'https://www.tavrine.example/forgot/reset/password?key=k&token=t&uid=1');
  await app.expectRoute('SetNewPasswordScreen');
  await app.receive('back', undefined);
  await app.expectRoute('ForgotPasswordScreen');

  await app.open('ProductDetailScreen', { slug }, 'Profile');
  const heart = shown(page, 'checkbox', 'Wishlist').first();
  await heart.click();
  await app.expectRoute('LoginScreen');
  await app.receive('back', undefined);
  await app.expectRoute('ProductDetailScreen', { slug });
  await heart.click();
  await signIn(page, ACCOUNTS.dewi);
  await app.expectRoute('ProductDetailScreen', { slug });
  await app.receive('back', undefined);
  await app.expectRoute('ShopScreen');
});

test('an arrow that has nowhere to go back to leads to the shop’s home', async ({ app, page }) => {
  for (const [who, tab] of [
    [ACCOUNTS.sari, 'Scan'],
    ['id', 'My Profile'],
  ] as const) {
    await app.launch(who);
    await tabBar(page).getByRole('button', { name: tab }).click();
    await expect(tabBar(page)).toBeHidden();
    await app.open('Shop');
    await app.receive('back', undefined);
    await expect(tabBar(page)).toBeHidden();
    await app.button('Back').click();
    await app.expectRoute('ShopScreen');
  }
});

test('the page of a link lies over the window that the page before had open, and leads back to it', async ({
  app,
  sandbox,
}) => {
  await app.launch(ACCOUNTS.sari);
  const chat = await branchLink(sandbox, { category_name: 'chat_with_us' });
  const meetLink = async (inWindow: Locator) => {
    await expect(inWindow).toBeVisible();
    await app.receive('link', chat);
    await expect(app.button(/Chat with Us/)).toBeVisible();
    await expect(inWindow).toBeHidden();
    await app.button(/Chat with Us/).click();
    await expect(inWindow).toBeVisible();
  };

  await app.open('SettingScreen');
  await app.button('Logout').click();
  await meetLink(app.button('Cancel'));
  await app.button('Cancel').click();

  await app.open('BrandsScreen', { brand: brandNamed('Lumivra'), tab: 'products' });
  await app.button('Filter').click();
  await app.button('Rating 4').click();
  await meetLink(app.button('Apply filter'));
  await expect(app.button('Apply filter')).toBeEnabled();
});
