import { ACCOUNTS, restartApp, sandbox, startApp } from '@test/sandbox';
import { order, product } from '@test/trackedRecords';
import { sentTo } from '@test/trackers';
import { PARSE_PRODUCT } from '@/analytics/analyticsHelpers/product';
import { PARSE_ORDER_PURCHASE } from '@/analytics/analyticsHelpers/purchase';
import { getAsyncStorageData } from '@/utils/storageHelpers';
import { readActiveUtm } from './Attribution';

const DAY_MS = 86_400_000;
const view = { source: 'BagScreen', eventData: { product: PARSE_PRODUCT(product) } };

const link = (query: string) => `https://shop.example.com/promo?${query}`;
const campaignLink = (campaign: string, source = 'mail') =>
  link(`utm_source=${source}&utm_medium=cpc&utm_campaign=${campaign}`);

const posts = async (count: number) =>
  (await sandbox.received('/sessions/me', count)).map(({ body }) => body);

afterEach(() => jest.restoreAllMocks());

test('events carry the campaign of the opening link until it expires', async () => {
  await (await startApp('vn')).trackingStore.attribution.getUtmFromUrlNonBranch(campaignLink('payday'));
  const { events } = (await restartApp()).trackingStore;
  events.postAnalyticViewProduct(view);
  await posts(1);
  events.postAnalyticAddToCart({ ...view, isProductPopular: true });
  await posts(2);
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 8 * DAY_MS);
  events.postAnalyticViewProduct(view);

  const [viewed, added, late] = await posts(3);
  expect(viewed).toEqual({
    utm_source: 'mail',
    utm_medium: 'cpc',
    utm_campaign: 'payday',
    event_version: '1.0.0',
    country: 'Vietnam',
    name: '',
    user_id: '',
    gender: '',
    user_name: '',
    email: '',
    event: {
      name: 'viewProduct',
      referrer: { object_type: 'My Shopping Bag Page' },
      event_data: view.eventData,
    },
  });
  expect(added).toMatchObject({
    utm_campaign: 'payday',
    event: { referrer: { object_type: 'Popular Products' } },
  });
  expect(late).toMatchObject({ utm_source: '-', utm_medium: '-', utm_campaign: '-' });
  expect(await getAsyncStorageData('UTM_DATA')).toBeUndefined();
});

test.each([
  ['promo_Google', 'mail', 30],
  ['googleads', 'google', 7],
  ['', 'google', 30],
  ['', 'Google', 7],
])('the campaign "%s" from %s lasts %i days', async (campaign, source, days) => {
  const { attribution } = (await startApp()).trackingStore;
  const now = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(now);
  await attribution.getUtmFromUrlNonBranch(campaignLink(campaign, source));
  expect(attribution.utm?.expired_at).toBe(new Date(now + days * DAY_MS).toISOString());
});

test('only a complete, readable link replaces the campaign', async () => {
  const { attribution } = (await startApp()).trackingStore;
  await attribution.getUtmFromUrlNonBranch(campaignLink('a%20b', 'c%2520d'));
  await attribution.getUtmFromUrlNonBranch(link('utm_source=x&utm_campaign=y'));
  await attribution.getUtmFromUrlNonBranch(campaignLink('100%'));
  await attribution.getUtmFromUrlBranch({ '~channel': 'x', '~feature': '', '~campaign': 'y' });
  expect(await readActiveUtm()).toEqual({ utm_source: 'c_d', utm_medium: 'cpc', utm_campaign: 'a b' });

  await attribution.getUtmFromUrlBranch({ '~channel': 'x', '~feature': 'share', '~campaign': 'y%20' });
  expect(await readActiveUtm()).toEqual({ utm_source: 'x', utm_medium: 'share', utm_campaign: 'y%20' });
});

test('purchases and registrations are posted only for members', async () => {
  const purchase = { eventData: PARSE_ORDER_PURCHASE(order) };
  const guest = (await startApp()).trackingStore;
  guest.events.postAnalyticPurchase(purchase);
  guest.events.postAnalyticCompleteRegistration();
  expect(await sentTo('firebase.event')).toMatchObject([
    { name: 'purchase' },
    { name: 'complete_registration' },
  ]);

  const { events } = (await startApp(ACCOUNTS.sari)).trackingStore;
  events.postAnalyticPurchase(purchase);
  await posts(1);
  events.postAnalyticCompleteRegistration();
  expect(await posts(2)).toMatchObject([
    { user_id: ACCOUNTS.sari._id, event: { name: 'purchase', referrer: { object_type: 'checkout' } } },
    { event: { event_data: { user_id: ACCOUNTS.sari._id, registration_method: 'kivo_register' } } },
  ]);
});
