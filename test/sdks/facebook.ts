import { record, sdks } from '../trackers';

export const Settings = {
  setAppID: (id: string) => record('facebook.appId', id),
  initializeSDK: () => record('facebook.init'),
  setAdvertiserTrackingEnabled: async (enabled: boolean) => record('facebook.advertiserTracking', enabled),
};

export const LoginManager = {
  async logInWithPermissions(permissions: string[]) {
    record('facebook.logIn', permissions);
    sdks.facebookToken = sdks.facebookAccount && `sandbox-facebook-${sdks.facebookAccount}`;
    return { isCancelled: !sdks.facebookToken };
  },
  logOut() {
    record('facebook.logOut');
    sdks.facebookToken = null;
  },
};

export const AccessToken = {
  getCurrentAccessToken: async () => (sdks.facebookToken ? { accessToken: sdks.facebookToken } : null),
};

export const AppEventsLogger = {
  logEvent: (name: string, ...rest: unknown[]) =>
    record('facebook.event', { name, parameters: rest.at(-1), valueToSum: rest.at(-2) }),
  logPurchase: (amount: number, currency: string, parameters: object) =>
    record('facebook.purchase', { amount, currency, parameters }),
};

export const ShareDialog = {
  canShow: async () => true,
  async show(content: object) {
    record('facebook.share', content);
    return { isCancelled: false, postId: 'post-1' };
  },
};
