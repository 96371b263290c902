import type { firebaseAnalytics as PhoneAnalytics } from './firebaseAnalytics';
import { recordSent } from './previewBridge';

export const firebaseAnalytics: typeof PhoneAnalytics = {
  logEvent: async (name, parameters) => recordSent('firebase.event', { name, parameters }),
  logScreenView: async (parameters) => recordSent('firebase.screenView', parameters),
};
