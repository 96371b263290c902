import { getAsyncStorageData, storeAsyncStorageData } from '@/utils/storageHelpers';
import { showErrorToast } from '@/utils/toast';

const KEY = 'errorStoreLocationKey';

/** Says that no store is near, but only once after each time that one was. */
export async function noteNearestAnswer(foundStore: boolean) {
  if (foundStore) return storeAsyncStorageData(KEY, 'NONE');
  if ((await getAsyncStorageData(KEY)) !== 'NONE') return;
  await storeAsyncStorageData(KEY, 'SHOWED');
  showErrorToast('Tidak ada Tavrine Store di sekitarmu');
}
