import { hasAccount } from './accounts';

const library = (): typeof import('@react-native-firebase/analytics') =>
  require('@react-native-firebase/analytics');

export const firebaseAnalytics = {
  async logEvent(name: string, parameters: Record<string, string>) {
    if (!hasAccount.firebase) return;
    const { getAnalytics, logEvent } = library();
    await logEvent(getAnalytics(), name, parameters);
  },

  async logScreenView(parameters: Record<'screen_name' | 'screen_class' | 'version_code', string>) {
    if (!hasAccount.firebase) return;
    const { getAnalytics, logScreenView } = library();
    await logScreenView(getAnalytics(), parameters);
  },
};
