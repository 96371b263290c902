import * as SecureStore from 'expo-secure-store';

/** The phone's keychain. One entry holds about 2 KB. */
export const keychain = {
  get: (key: string) => SecureStore.getItemAsync(key),
  set: (key: string, value: string) => SecureStore.setItemAsync(key, value),
  remove: (key: string) => SecureStore.deleteItemAsync(key),
};
