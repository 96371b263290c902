import type { Market } from '@sandbox/data/accounts';
import { knownProduct } from '@sandbox/data/catalog/products';
import type { App } from './support/App';
import { ACCOUNTS, expect, test } from './support/test';

const REPORT = 'POST /api/analytics/sessions/me';
const DAY_MS = 86_400_000;

const openSerum = (app: App, market: Market) =>
  app.open('ProductDetailScreen', { slug: knownProduct('serum', market).slug });

test('a view and an add carry the campaign of the opening link, until it has expired', async ({
  app,
  page,
  sandbox,
}) => {
  const { id, slug } = knownProduct('serum', 'id');
  const campaign = { utm_source: 'ig', utm_medium: 'story', utm_campaign: 'glow' };
  await app.launch('id');
  await app.receive('link', `kivo://tavrine.example/serum/${slug}?${new URLSearchParams(campaign)}`);
  await app.button('Buy now').click();
  await app.expectRoute('BagScreen');

  expect((await sandbox.received(REPORT, 2)).map(({ body }) => body)).toMatchObject(
    ['viewProduct', 'add_to_cart'].map((name) => ({
      ...campaign,
      user_id: '',
      event: { name, event_data: { product: { id } } },
    })),
  );

  await page.clock.install({ time: Date.now() + 8 * DAY_MS });
  await app.restart();
  await openSerum(app, 'id');
  expect((await sandbox.received(REPORT, 3)).at(-1)?.body).toMatchObject({
    utm_source: '-',
    utm_medium: '-',
    utm_campaign: '-',
  });
});

for (const { member, market, currency, price } of [
  { member: ACCOUNTS.dewi, market: 'id', currency: 'IDR', price: /^Rp[\d.]+$/ },
  { member: ACCOUNTS.linh, market: 'vn', currency: 'VND', price: /^[\d.]+ ₫$/ },
] as const) {
  test(`every tracker reports in ${currency}, and failing analytics do not stop a purchase`, async ({
    app,
    sandbox,
  }) => {
    await sandbox.fail('/sessions/me');
    await app.launch(member);
    await openSerum(app, market);
    await expect(app.text(price)).not.toHaveCount(0);
    await app.button(/^(Buy now|Mua ngay)$/i).click();
    await app.expectRoute('BagScreen');

    const customData = { Price: expect.stringMatching(price) };
    await expect
      .poll(() => app.sent('branch.event'))
      .toMatchObject(['VIEW_ITEM', 'ADD_TO_CART'].map((name) => ({ name, currency, customData })));
    expect(await app.sent('facebook.event')).toMatchObject(
      ['fb_mobile_content_view', 'fb_mobile_add_to_cart'].map((name) => ({
        name,
        parameters: { fb_currency: currency },
      })),
    );
    expect(await app.sent('insider.visitProductDetailPage')).toMatchObject([{ currency }]);
    expect(await app.sent('insider.itemAddedToCart')).toMatchObject([{ currency }]);
  });
}
