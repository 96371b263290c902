import { record, sdks } from '../trackers';

export const analytics = {
  getAnalytics: () => ({}),
  logEvent: async (_: object, name: string, parameters: object) =>
    record('firebase.event', { name, parameters }),
  logScreenView: async (_: object, parameters: object) => record('firebase.screenView', parameters),
};

export const crashlytics = {
  getCrashlytics: () => ({}),
  log: (_: object, line: string) => record('crashlytics.log', line),
  recordError: (_: object, error: Error) => record('crashlytics.error', String(error)),
};

const config = { settings: {} };

export const remoteConfig = {
  getRemoteConfig: () => config,
  fetchAndActivate: async () => record('remoteConfig.fetch', config.settings),
  getBoolean: (_: object, key: string) => sdks.remoteConfig[key] === 'true',
  getString: (_: object, key: string) => sdks.remoteConfig[key] ?? '',
};
