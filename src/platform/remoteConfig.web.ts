import { recordSent } from './previewBridge';
import type { remoteConfig as PhoneRemoteConfig } from './remoteConfig';
import { askSandbox } from './sandboxSdk';

let values: Partial<Record<string, string>> = {};

export const remoteConfig: typeof PhoneRemoteConfig = {
  setMinimumFetchInterval: (milliseconds) => recordSent('remoteConfig.minimumFetchInterval', milliseconds),

  async fetchAndActivate() {
    values = await askSandbox('/firebase/remote-config');
  },

  getBoolean: (key) => values[key] === 'true',
  getString: (key) => values[key] ?? '',
};
