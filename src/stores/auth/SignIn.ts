import { Platform } from 'react-native';
import { branchEventCompleteRegistration, branchEventLogin } from '@/analytics/branchEvents/account';
import { facebookLoginEvent } from '@/analytics/facebookEvents/account';
import { insiderIdentifiers, insiderSignupEvent } from '@/analytics/insiderTracking/identity';
import { publicApiService } from '@/services/publicApi';
import type { ApiFailure } from '@/types/api';
import type { Credentials, LoginType, SignInAnswer } from '@/types/auth';
import type { AuthUser } from '@/types/session';
import { logFailure, toApiFailure } from '@/utils/failure';
import { safePromise } from '@/utils/safePromise';
import { getAsyncStorageData, removeAsyncStorageData, storeAsyncStorageData } from '@/utils/storageHelpers';
import { attempt, submit } from '../core/request';
import { makeTopic } from '../core/topic';
import type { RootStore } from '../RootStore';
import { LOGIN_FAILED, otpErrorOf, SIGN_IN_MESSAGES } from './messages';

type OnError = (message: string, errorCode?: string) => void;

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
  async login(credentials: Credentials, type: LoginType, onSuccess?: () => void, onError?: OnError) {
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

  /** Tells the back end that the user scanned a store's sign-in code; the session does not change. */
  async storeQrAuthenticationLogin(body: { qr_code: string }, done: () => void) {
    await submit(this, { loading: 'isAuthenticatingStore' }, () =>
      publicApiService.storeQrAuthenticationLogin(body),
    );
    done();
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
    if (type !== 'activate_account') await removeAsyncStorageData('isOnCompleteProfileFlow');

    void safePromise(this.session.changeSession({ token, user, authenticated: true }));
    this.session.otp.verifyOtpError = null;
    reportSignIn(user, type);
    void sendPushToken();
  }

  private async loadSessionData() {
    await this.fetchSsoToken();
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
