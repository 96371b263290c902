import { ACCOUNTS, sandbox, signIn, startApp } from '@test/sandbox';
import type { RootStore } from '@/stores/RootStore';
import { loadForSignInState } from './startUpLoads';

const { sari, dewi } = ACCOUNTS;

async function changeMember(root: RootStore) {
  await root.authStore.logout();
  await signIn(root, dewi);
}

async function saveProfile({ profileStore: { own, editor } }: RootStore) {
  await own.refresh(sari.user_name);
  await editor.updateUsersProfileData({ userId: sari._id, payload: { bio: 'Halo' } });
}

test.each([
  ['be taken for the next member’s', changeMember, undefined],
  ['replace what was saved meanwhile', saveProfile, 'Halo'],
])('the account record of a slow start does not %s', async (_, act, bio) => {
  const root = await startApp(sari);
  await sandbox.hold('/product-views');
  const start = loadForSignInState(root);
  await sandbox.received('/product-views');
  await root.reviewStore.account.getUsersAccounts();

  await act(root);
  await sandbox.release();
  await start;

  expect(root.profileStore.own.getProfileResponse?.bio).toBe(bio);
});
