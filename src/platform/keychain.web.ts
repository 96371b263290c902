import type { keychain as PhoneKeychain } from './keychain';

const entry = (key: string) => `keychain.${key}`;

/** A browser has no keychain; the preview only ever holds sandbox sessions. */
export const keychain: typeof PhoneKeychain = {
  get: async (key) => localStorage.getItem(entry(key)),
  set: async (key, value) => localStorage.setItem(entry(key), value),
  remove: async (key) => localStorage.removeItem(entry(key)),
};
