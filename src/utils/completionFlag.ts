import { getAsyncStorageData, removeAsyncStorageData, storeAsyncStorageData } from './storageHelpers';

const KEY = 'isOnCompleteProfileFlow';

/** Up while an account's profile completion is unfinished. A start that finds it up signs the user out. */
export const completionFlag = {
  isRaised: async () => (await getAsyncStorageData(KEY)) === 'true',
  raise: () => storeAsyncStorageData(KEY, 'true'),
  lower: () => storeAsyncStorageData(KEY, 'false'),
  forget: () => removeAsyncStorageData(KEY),
};
