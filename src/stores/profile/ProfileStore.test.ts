import { orderId } from '@sandbox/data/orders/knownOrders';
import { ACCOUNTS, sandbox, startApp } from '@test/sandbox';

test('sign-out leaves nothing of the user, not even from answers still on their way, and keeps the catalogues', async () => {
  const root = await startApp(ACCOUNTS.sari);
  const store = root.profileStore;
  const untouched = JSON.stringify(store);
  const pickup = { filter: { _id: orderId('pickupReady') } };
  await sandbox.answer('/newsfeeds/user/', [{ _id: 'post' }]);
  await sandbox.answer('/collections?', [{ _id: 'private' }]);

  store.orderSearch.updateOrderSearch('serum');
  const outcomes = await Promise.all([
    store.own.refresh('sari'),
    store.account.fetchUserProfileData(),
    store.beauty.getMyInterestData(ACCOUNTS.sari),
    store.settings.getEmailNewsLetterData(),
    store.otherProfile.getUserProfile('linh'),
    store.feeds.getNonExpertFeedData(true, { userId: ACCOUNTS.sari._id, types: ['collection'] }),
    store.collections.getUserAllCollectionData({ userId: ACCOUNTS.sari._id }),
    store.orders.getOrderByKeyword('serum'),
    store.orderDetail.getSingleOrderDetails(pickup),
    store.pickupOrders.getSingleStoreOrderDetails(pickup),
    store.orderBadges.getOrderNotificationCount({}, 'DIKIRIM'),
    store.points.fetchKivoPointsHistory('pointHistory'),
    store.tier.getLustrelRules(),
    store.invitationLists.getViaEmailInvitations(),
    store.invitations.getAllUserByNumber([ACCOUNTS.dewi.phone_no]),
  ]);
  expect(outcomes.filter(({ status }) => status !== 'fulfilled')).toEqual([]);
  await sandbox.fault({
    match: '/me/addresses',
    hold: true,
    status: 200,
    body: { success: true, data: [{ _id: 'late' }] },
  });
  const late = store.addresses.getAllAddressData();
  await sandbox.received('/me/addresses');

  await root.authStore.logout();
  await sandbox.release();
  await late;
  expect(JSON.stringify(store)).toBe(untouched);

  await store.tags.getListBeautyProfileData();
  await root.authStore.logout();
  expect(store.tags.getListBeautyProfileResponse).not.toBeNull();
});
