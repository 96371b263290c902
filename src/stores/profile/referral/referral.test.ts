import { ACCOUNTS, sandbox, startApp } from '@test/sandbox';
import { when } from 'mobx';

const start = async () => (await startApp(ACCOUNTS.sari)).profileStore;

test('the four lists are counted and paged apart, and a failed count keeps the number', async () => {
  const { invitationLists: lists } = await start();
  await Promise.all([
    lists.getCompleteUserInvitations(),
    lists.getNotCompleteUserInvitations(),
    lists.getViaEmailInvitations(),
    lists.getViaPhoneNumberInvitations(),
  ]);
  const pagers = [lists.complete, lists.notComplete, lists.viaEmail, lists.viaPhoneNumber];
  const counted = () => when(() => pagers.every(({ counting }) => !counting));
  await counted();
  expect(pagers.map(({ items, total }) => `${items.length}/${total}`)).toEqual([
    '3/3',
    '2/2',
    '10/12',
    '3/3',
  ]);

  await lists.viaEmail.loadMore();
  await sandbox.fail('/user-invitations/count');
  await lists.getViaEmailInvitations();
  await counted();

  expect(lists.viaEmail).toMatchObject({ total: 12, hasMore: true });
  expect(lists.viaEmail.items).toHaveLength(10);
});

test('contacts are invited, and members among them are found once each', async () => {
  const { invitations, invitationLists: lists } = await start();
  const data = [{ phone: '081200009999', name: 'Nina' }];
  await sandbox.fail('POST /user-invitations', { times: 1 });
  expect((await invitations.sendPhoneBookInvitation({ data })).status).toBe('rejected');
  await sandbox.lose('POST /user-invitations', { times: 1 });
  expect((await invitations.sendPhoneBookInvitation({ data })).status).toBe('fulfilled');
  await lists.getViaPhoneNumberInvitations();
  await invitations.getAllUserByNumber(['081200000002', '6281200000002', '081200009999']);

  expect(lists.viaPhoneNumber.items[0]?.name).toBe('Nina');
  expect(invitations.getAllUserByNumberResponse).toMatchObject([{ user_name: 'dewi' }]);
});

test('sharing is recorded only once the referral link is known', async () => {
  const { invitations, account } = await start();
  expect((await invitations.updateShareLink()).status).toBe('rejected');
  await account.fetchUserProfileData();
  await invitations.updateShareLink();

  expect((await sandbox.requests('/me/referral')).map(({ body }) => body)).toEqual([
    { link_invitation: account.userProfileData?.referral_url, is_share_link_invitation: true },
  ]);
});
