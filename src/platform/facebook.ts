import { envConfig } from '@/config/envConfig';
import type { FacebookEventName, FacebookParameters, FacebookShareContent } from '@/types/trackers';
import { hasAccount } from './accounts';

function library(): typeof import('react-native-fbsdk-next') {
  if (!hasAccount.facebook) throw new Error('Facebook is not configured');
  return require('react-native-fbsdk-next');
}

// App events take only texts and numbers; Android drops an event that holds anything else.
const withFlagsAsText = (parameters: FacebookParameters) =>
  Object.fromEntries(
    Object.entries(parameters).map(([key, value]) => [key, typeof value === 'boolean' ? `${value}` : value]),
  );

export const facebook = {
  init() {
    if (!hasAccount.facebook) return;
    const { Settings } = library();
    Settings.setAppID(envConfig.FB_APP_ID);
    Settings.initializeSDK();
  },

  async setTracking(isAllowed: boolean) {
    if (hasAccount.facebook) await library().Settings.setAdvertiserTrackingEnabled(isAllowed);
  },

  /** Fails in a build without Facebook. */
  async logIn(permissions: string[]) {
    const { isCancelled } = await library().LoginManager.logInWithPermissions(permissions);
    return { isCancelled };
  },

  logOut() {
    if (hasAccount.facebook) library().LoginManager.logOut();
  },

  async getAccessToken(): Promise<string | null> {
    if (!hasAccount.facebook) return null;
    return (await library().AccessToken.getCurrentAccessToken())?.accessToken ?? null;
  },

  logEvent(name: FacebookEventName, parameters: FacebookParameters, valueToSum?: number) {
    if (!hasAccount.facebook) return;
    const amount = valueToSum === undefined ? [] : [valueToSum];
    library().AppEventsLogger.logEvent(name, ...amount, withFlagsAsText(parameters));
  },

  logPurchase(amount: number, currency: string, parameters: FacebookParameters) {
    if (hasAccount.facebook)
      library().AppEventsLogger.logPurchase(amount, currency, withFlagsAsText(parameters));
  },

  canShare: async (content: FacebookShareContent) =>
    hasAccount.facebook && library().ShareDialog.canShow(content),

  async share(content: FacebookShareContent): Promise<{ isCancelled: boolean; postId?: string }> {
    const { isCancelled, postId } = await library().ShareDialog.show(content);
    return { isCancelled, postId };
  },
};
