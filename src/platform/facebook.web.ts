import type { facebook as PhoneFacebook } from './facebook';
import { previewBridge, recordSent } from './previewBridge';
import { showPreviewNotice } from './previewNotice';

let accessToken: string | null = null;

function chooseAccount() {
  const { facebookAccount } = previewBridge.answers;
  return facebookAccount === undefined ? prompt('Continue with Facebook as') : facebookAccount;
}

export const facebook: typeof PhoneFacebook = {
  init: () => recordSent('facebook.init'),

  setTracking: async (isAllowed) => recordSent('facebook.tracking', isAllowed),

  async logIn(permissions) {
    recordSent('facebook.logIn', permissions);
    const name = chooseAccount()?.trim();
    accessToken = name ? `sandbox-facebook-${name}` : null;
    return { isCancelled: !name };
  },

  logOut() {
    recordSent('facebook.logOut');
    accessToken = null;
  },

  getAccessToken: async () => accessToken,

  logEvent: (name, parameters, valueToSum) => recordSent('facebook.event', { name, parameters, valueToSum }),

  logPurchase: (amount, currency, parameters) =>
    recordSent('facebook.purchase', { amount, currency, parameters }),

  canShare: async () => true,

  async share(content) {
    recordSent('facebook.share', content);
    showPreviewNotice("A phone would open Facebook's share dialog");
    return { isCancelled: false };
  },
};
