import { orderId } from '@sandbox/data/orders/knownOrders';
import { ACCOUNTS, sandbox, startApp } from '@test/sandbox';
import type { NotifiedLine } from '@/types/notification';
import { withReviewableLines } from './reviewableLines';

const PROMO = { notification_category: 'promo' };

it.each([ACCOUNTS.sari, ACCOUNTS.linh])(
  'pages, marks as read, and forgets everything at sign-out (%#)',
  async (account) => {
    const { NotificationStore: store, authStore } = await startApp(account);
    const { promo, pesanan, inbox, preferences, tracking } = store;
    const unread = async () =>
      (await inbox.getAllNotificationCountData()) && inbox.getNotificationCountResponse;
    await Promise.all([promo.load(PROMO), pesanan.load({ notification_category: 'pesanan' })]);
    await promo.pager.loadMore();
    expect([promo.notifications?.length, pesanan.notifications?.length]).toEqual([12, 10]);
    expect(await unread()).toMatchObject({ promo: 2, event: 2, info: 3 });

    await inbox.readParticularNotification({
      notification_category: 'promo',
      _id: promo.pager.items[0]?._id ?? '',
    });
    await inbox.readParticularNotification({ notification_category: 'promo', _id: '"}&filter={' });
    await inbox.readParticularTabNotification({ tab: 'event' });
    expect(await unread()).toMatchObject({ promo: 1, event: 0, info: 3 });
    await inbox.readAllNotification();
    expect(await unread()).toEqual({ pesanan: 0, promo: 0, event: 0, info: 0 });

    const write = 'PUT /api/public/users/me/notification-preferences';
    await sandbox.hold(write);
    void preferences.getUpdatePreferenceData({ enable_promo: false });
    await sandbox.received(write);
    const read = preferences.getIPreferenceToggleData();
    await sandbox.release();
    await read;
    await tracking.trackOrderAPI(orderId('shipped', account.market));
    expect(preferences.getPrefernceToggleResponse).toMatchObject({ enable_promo: false, enable_info: true });

    await authStore.logout();
    expect([
      promo.notifications,
      inbox.getNotificationCountResponse,
      preferences.getPrefernceToggleResponse,
      tracking.trackOrderResponse,
    ]).toEqual([null, null, null, null]);
  },
);

it.each([PROMO, { ...PROMO, is_beauty_trovia: false }])(
  'a failed reload keeps the list (%#)',
  async (filter) => {
    const { promo } = (await startApp(ACCOUNTS.sari)).NotificationStore;
    await promo.load(PROMO);
    await sandbox.drop('/notifications');
    await promo.load(filter);
    expect(promo.notifications).toHaveLength(10);
  },
);

it("remembers one order's tracking for a minute, unless the request failed", async () => {
  const { tracking } = (await startApp(ACCOUNTS.sari)).NotificationStore;
  const track = () => tracking.trackOrderAPI(orderId('shipped'), true);
  const sent = async () => (await sandbox.requests('/track')).length;
  await sandbox.fail('/track', { times: 1 });
  await track();
  const [first, second] = await Promise.all([track(), track()]);
  expect([first.status, second, await sent()]).toEqual(['fulfilled', first, 2]);

  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  await track();
  clock.mockRestore();
  expect(await sent()).toBe(3);

  await tracking.trackOrderAPI('unknown');
  expect(tracking.trackOrderResponse).toBeNull();
});

const reviewed = { id: 1, is_reviewed: true };
const open = { id: 2, is_reviewed: false };
const pack = { id: 3, is_reviewed: false, classification: 'bundle_virtual' };
const item = { id: 4, is_reviewed: false, combinations: { id: 'v' } };

it.each<[NotifiedLine[], NotifiedLine[]]>([
  [[reviewed, open], [open]],
  [[reviewed], [reviewed]],
  [
    [{ ...pack, pack_detail: [reviewed, item, { ...open, classification: 'egift' }] }],
    [{ ...item, combination: [{ id: 'v' }] }],
  ],
])('narrows an order to the lines still to review (%#)', (products, left) => {
  const notification = withReviewableLines({
    _id: 'n',
    notification_category: 'pesanan',
    object: { products },
  });
  expect(notification.object?.products).toEqual(left);
});
