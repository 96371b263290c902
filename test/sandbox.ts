import type { Account, Market } from '@sandbox/data/accounts';
import { SandboxControl } from '@sandbox/SandboxControl';
import { when } from 'mobx';
import { reloadI18n } from '@/i18n';
import { keyValueStore } from '@/platform/keyValueStore';
import { saveSessionRecord } from '@/platform/sessionRecord';
import { setup } from '@/services/http/setup';
import { RootStore } from '@/stores/RootStore';
import type { SessionRecord } from '@/types/session';
import { SANDBOX_ORIGIN } from './settings';

export { ACCOUNTS, ONE_TIME_CODE, SPECIAL_ACCOUNTS } from '@sandbox/data/accounts';

/** This worker's sandbox. Importing it gives each test of the file fresh data and an empty phone. */
export const sandbox = new SandboxControl(SANDBOX_ORIGIN);

const guest = (market: Market): SessionRecord => ({
  token: null,
  user: null,
  authenticated: false,
  country: market === 'vn' ? 'Vietnam' : 'Indonesia',
  language: market,
  ssoToken: null,
});

beforeEach(async () => {
  setup();
  await Promise.all([sandbox.reset(), keyValueStore.clear(), saveSessionRecord(guest('id'))]);
});

afterEach(async () => expect(await sandbox.mishaps()).toEqual([]));

/** The stores of an app started again, with whatever the phone holds. */
export async function restartApp() {
  const store = new RootStore();
  await Promise.all([when(() => store.authStore.restored), reloadI18n()]);
  return store;
}

/** The stores of an app past its first launch, for a member or for a guest of a market. */
export async function startApp(who: Account | Market = 'id') {
  await keyValueStore.setItem('passWalkthrough', 'DONE');
  await saveSessionRecord(typeof who === 'string' ? guest(who) : await sandbox.sessionOf(who));
  return restartApp();
}

/** Signs in by password and waits for the account record that the session begins with. */
export async function signIn({ authStore, reviewStore }: RootStore, { email, password }: Account) {
  await new Promise<void>((resolve, reject) => {
    void authStore.signIn.login({ email, password }, 'login', resolve, reject);
  });
  return reviewStore.account.getUsersAccounts();
}
