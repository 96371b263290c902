import { hasAccount } from './accounts';

const library = (): typeof import('@react-native-firebase/remote-config') =>
  require('@react-native-firebase/remote-config');

const config = () => library().getRemoteConfig();

/** Without Firebase every switch reads as off and every text as empty. */
export const remoteConfig = {
  setMinimumFetchInterval(minimumFetchIntervalMillis: number) {
    if (hasAccount.firebase) config().settings = { ...config().settings, minimumFetchIntervalMillis };
  },

  async fetchAndActivate() {
    if (hasAccount.firebase) await library().fetchAndActivate(config());
  },

  getBoolean: (key: string) => hasAccount.firebase && library().getBoolean(config(), key),

  getString: (key: string) => (hasAccount.firebase ? library().getString(config(), key) : ''),
};
