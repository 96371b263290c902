import { Platform } from 'react-native';
import { branchEventCompleteRegistration, branchEventLogin } from '@/analytics/branchEvents/account';
import { facebookLoginEvent } from '@/analytics/facebookEvents/account';
import { insiderIdentifiers, insiderSignupEvent } from '@/analytics/insiderTracking/identity';
import { facebook } from '@/platform/facebook';
import { publicApiService } from '@/services/publicApi';
import type { ApiFailure } from '@/types/api';
import type { Credentials, FacebookSignInAnswer, LoginType, SignInAnswer } from '@/types/auth';
import type { UserAccount } from '@/types/profile';
import type { AuthUser } from '@/types/session';
import { completionFlag } from '@/utils/completionFlag';
import { GENERIC_FAILURE, logFailure, toApiFailure } from '@/utils/failure';
import { safePromise } from '@/utils/safePromise';
import { getAsyncStorageData, storeAsyncStorageData } from '@/utils/storageHelpers';
import { showErrorToast } from '@/utils/toast';
import { attempt, request, submit } from '../core/request';
import { makeTopic } from '../core/topic';
import type { RootStore } from '../RootStore';
import { LOGIN_FAILED, otpErrorOf, SIGN_IN_MESSAGES } from './messages';

type OnSuccess = (account: UserAccount | null) => void;
type OnError = (message: string, errorCode?: string) => void;

interface FacebookCallbacks {
  /** Signed in, but the member has no user name yet. */
  onNotCompletedProfile: () => void;
  onCompletedProfile: () => void;
  onCancel?: () => void;
}

export class SignIn {
  submitLogin = false;
  currentAuthFb = false;
  isAuthenticatingStore = false;

  constructor(private readonly root: RootStore) {
    makeTopic(this);
  }

  private get session() {
    return this.root.authStore;
  }

  /** Resolves once the session has begun; `onSuccess` follows when the account has loaded too. */
  async login(credentials: Credentials, type: LoginType, onSuccess?: OnSuccess, onError?: OnError) {
    const fromVietnam = type === 'activate_account' && this.session.countrySource === 'VN';
    const body = { ...credentials, source: fromVietnam ? 'tavrine_vn' : 'tavrine-web-desktop' };

    this.submitLogin = true;
    const outcome = await attempt(() => publicApiService.submitLogin(body, type), withToken);
    if (outcome.status === 'fulfilled') {
      await this.beginSession(outcome.data, type);
      void this.loadSessionData().then(onSuccess);
    } else if (outcome.status === 'rejected') {
      logFailure('Error in login:', outcome.failure);
      const message = this.explain(outcome.failure, type);
      onError?.(message, outcome.failure.errorCode);
    }
    this.submitLogin = false;
  }

  async loginViaFacebook(callbacks: FacebookCallbacks) {
    this.submitLogin = true;
    this.currentAuthFb = true;
    try {
      facebook.logOut();
      if (await facebook.getAccessToken()) return;
      if ((await facebook.logIn(['public_profile'])).isCancelled) return callbacks.onCancel?.();
      const accessToken = await facebook.getAccessToken();
      if (accessToken) await this.beginFacebookSession(accessToken, callbacks);
    } catch (error) {
      logFailure('Error in loginViaFacebook:', toApiFailure(error));
      showErrorToast(GENERIC_FAILURE);
    } finally {
      this.submitLogin = false;
    }
  }

  /** Tells the back end that the user scanned a store's sign-in code; the session does not change. */
  storeQrAuthenticationLogin(body: { qr_code: string }) {
    return submit(this, { loading: 'isAuthenticatingStore' }, () =>
      publicApiService.storeQrAuthenticationLogin(body),
    );
  }

  /** Stores the fresh user record for the next launch; the one in memory stays. */
  refetchUser() {
    return request(this, { key: 'user' }, publicApiService.getEmailNewsLetter, {
      onSuccess: (user) => {
        void this.root.shopStore.counters.getCounterNotificationData();
        this.loadAccountAndBagCount();
        void safePromise(this.session.saveSession({ user }));
      },
      onFailure: (failure) => logFailure('Error in refetchUser:', failure),
    });
  }

  async refetchSSOToken() {
    if (this.session.authenticated && !this.session.ssoToken) await this.fetchSsoToken();
  }

  resetCurrentAuthFb() {
    this.currentAuthFb = false;
  }

  private async beginSession({ token, user }: SignInAnswer, type: LoginType) {
    // Both flags are read as soon as the app sees a signed-in user.
    await storeAsyncStorageData('tourHomeShop', 'DONE');
    if (type !== 'activate_account') await completionFlag.forget();

    void safePromise(this.session.changeSession({ token, user, authenticated: true }));
    this.session.otp.verifyOtpError = null;
    reportSignIn(user, type);
    void sendPushToken();
  }

  private async loadSessionData() {
    const { reviewStore, shopStore } = this.root;
    const [account] = await Promise.all([reviewStore.account.getUsersAccounts(), this.fetchSsoToken()]);
    if (this.session.authenticated) void shopStore.counters.getCounterCartData();
    return account;
  }

  private async beginFacebookSession(access_token: string, callbacks: FacebookCallbacks) {
    const { data } = await publicApiService.postLoginViaFacebook({
      acquisition_source: 'facebook',
      access_token,
    });
    const answer = withToken(data.data);
    const user = facebookUser(answer);
    await safePromise(this.session.changeSession({ token: answer.token, user, authenticated: true }));
    branchEventLogin(answer.user, 'Facebook');
    insiderIdentifiers(user);
    facebookLoginEvent(user, 'facebook');
    await this.fetchSsoToken();

    const profile = await publicApiService.getEmailNewsLetter();
    if (!profile.data.data?.user_name) return callbacks.onNotCompletedProfile();
    this.loadAccountAndBagCount();
    callbacks.onCompletedProfile();
  }

  private loadAccountAndBagCount() {
    void this.root.reviewStore.account.getUsersAccounts();
    void this.root.shopStore.counters.getCounterCartData();
  }

  private async fetchSsoToken() {
    const { token } = this.session;
    if (!token) return;
    try {
      const { data } = await publicApiService.getSsoToken(token);
      // The user may have signed out, or in as someone else, while this was on its way.
      if (this.session.token !== token) return;
      await this.session.changeSession({ ssoToken: data.results?.data?.sso_token ?? null });
    } catch (error) {
      logFailure('Error in refetchSSOToken:', toApiFailure(error));
    }
  }

  private explain(failure: ApiFailure, type: LoginType) {
    const known = SIGN_IN_MESSAGES.get(failure.errorCode);
    if (known || type !== 'activate_account') return known ?? LOGIN_FAILED;
    const error = otpErrorOf(failure);
    this.session.otp.verifyOtpError = error;
    return error.errorMessage;
  }
}

function withToken<Answer extends { token: string }>(answer: Answer) {
  if (!answer?.token) throw new Error('The sign-in answer holds no token');
  return answer;
}

/** The member in a Facebook sign-in's answer, without the credentials that come with it. */
function facebookUser({ token, user, data, ...member }: FacebookSignInAnswer): AuthUser {
  return user ?? member;
}

function reportSignIn(user: AuthUser, type: LoginType) {
  insiderIdentifiers(user);
  facebookLoginEvent(user, type === 'register' ? 'login' : type);
  if (type === 'register') {
    insiderSignupEvent();
    branchEventCompleteRegistration(user, 'Email');
  } else {
    branchEventLogin(user, 'Email');
  }
}

async function sendPushToken() {
  const token = await getAsyncStorageData('fcmToken');
  const device = Platform.OS === 'ios' ? 'iOS' : 'Android';
  if (token) await attempt(() => publicApiService.saveFcmToken({ device, token }));
}
