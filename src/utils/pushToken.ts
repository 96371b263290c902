import { getAsyncStorageData, storeAsyncStorageData } from './storageHelpers';

const KEY = 'fcmToken';

/** Where push messages reach this phone. It is kept for the next sign-in to post. */
export const pushToken = {
  read: () => getAsyncStorageData(KEY),
  keep: (token: string) => storeAsyncStorageData(KEY, token),
};
