import { loadSessionRecord, saveSessionRecord } from '@/platform/sessionRecord';
import type { Coordinates } from '@/types/offlineStore';
import type { AuthUser, Country, CountryCode, Language, SessionRecord } from '@/types/session';
import { safePromise } from '@/utils/safePromise';
import { bindSession } from '@/utils/session';
import { getAsyncStorageData, storeAsyncStorageData } from '@/utils/storageHelpers';
import { makeTopic } from '../core/topic';
import type { RootStore } from '../RootStore';
import { Moderation } from './Moderation';
import { OneTimeCode } from './OneTimeCode';
import { PasswordReset } from './PasswordReset';
import { PhoneCheck } from './PhoneCheck';
import { Registration } from './Registration';
import { SignIn } from './SignIn';
import { SignOut } from './SignOut';

const WALKTHROUGH_KEY = 'passWalkthrough';

/** Who is signed in and in which market. Its topics hold the ways in and out of a session. */
export class AuthStore implements SessionRecord {
  token: string | null = null;
  ssoToken: string | null = null;
  user: AuthUser | null = null;
  authenticated = false;
  country: Country | null = null;
  language: Language | null = null;

  /** The stored session and the walkthrough flag have been read. */
  restored = false;
  passWalkthrough: boolean | string = false;
  /** The market of the calling code picked for an account activation. */
  countrySource: CountryCode = 'ID';
  /** An incoming link is being resolved. */
  isBranchLoading = false;
  /** A referral or password-reset link opened the current flow. */
  isNavigationViaDeeplink = false;
  savedLatLong: Coordinates | null = null;

  readonly signIn: SignIn;
  readonly signOut: SignOut;
  readonly otp = new OneTimeCode(this);
  readonly registration = new Registration(this);
  readonly phoneCheck = new PhoneCheck(this);
  readonly password = new PasswordReset();
  readonly moderation = new Moderation();
  readonly safePromise = safePromise;

  private writes = 0;

  constructor(private readonly root: RootStore) {
    this.signIn = new SignIn(root);
    this.signOut = new SignOut(root);
    makeTopic(this);
    bindSession(this);
  }

  async init() {
    await this.loadUser();
    await this.getPassWalkthrough();
    this.restored = true;
  }

  async loadUser() {
    const writesBefore = this.writes;
    const record = await loadSessionRecord();
    // A session saved while the keychain was being read is newer than what was read.
    if (record && this.writes === writesBefore) this.adopt(record);
  }

  /** Changes the session in memory and in the keychain. Requests started from now on are sent with it. */
  changeSession(change: Partial<SessionRecord>) {
    const written = this.saveSession(change);
    this.adopt(change);
    return written;
  }

  /** Writes the session to the keychain, with `change` applied there only. */
  saveSession(change: Partial<SessionRecord> = {}) {
    const { token, user, authenticated, country, language, ssoToken } = this;
    this.writes += 1;
    return saveSessionRecord({ token, user, authenticated, country, language, ssoToken, ...change });
  }

  renameUser(user_name: string) {
    if (this.user) void safePromise(this.changeSession({ user: { ...this.user, user_name } }));
  }

  async setCountry(code: CountryCode) {
    const wasInVietnam = this.country === 'Vietnam';
    const written = this.changeSession(
      code === 'VN' ? { country: 'Vietnam', language: 'vn' } : { country: 'Indonesia', language: 'id' },
    );
    if (wasInVietnam !== (code === 'VN')) this.root.leaveMarket();
    this.root.shopStore.changeMarket();
    await written;
    this.root.trackingStore.recommendations.changeMarket(this.country);
    await this.loadUser();
    if (this.user?.user_name) void this.root.profileStore.own.refresh(this.user.user_name);
  }

  async setPassWalkthrough(value: string) {
    this.passWalkthrough = value;
    await storeAsyncStorageData(WALKTHROUGH_KEY, value);
    await this.loadUser();
  }

  logout() {
    return this.signOut.logout();
  }

  /** An incoming link opens a Trovia page only while the programme is running. */
  onDeeplinkTrovia({ onSuccess }: { onSuccess: () => void }): Promise<void> {
    return this.root.kivoTroviaStore.getSettingsData(onSuccess, true);
  }

  setCountrySource(code: CountryCode) {
    this.countrySource = code;
  }

  setIsBranchLoading(loading: boolean) {
    this.isBranchLoading = loading;
  }

  setNavigationViaDeeplink(viaDeeplink: boolean) {
    this.isNavigationViaDeeplink = viaDeeplink;
  }

  saveGlobalLatLong(position: Coordinates | null) {
    this.savedLatLong = position;
  }

  setToken(token: string | null) {
    this.token = token;
  }

  setSsoToken(ssoToken: string | null) {
    this.ssoToken = ssoToken;
  }

  setUser(user: AuthUser | null) {
    this.user = user;
  }

  setAuthenticated(authenticated: boolean) {
    this.authenticated = authenticated;
  }

  private adopt(change: Partial<SessionRecord>) {
    Object.assign(this, change);
  }

  private async getPassWalkthrough() {
    if ((await getAsyncStorageData(WALKTHROUGH_KEY)) !== undefined) this.passWalkthrough = true;
    // The keychain outlives an uninstall; a session without the flag belongs to an earlier install.
    else if (this.token) await this.logout();
  }
}
