import { keyValueStore } from '@/platform/keyValueStore';

/** The stored text; `undefined` when the key holds nothing, `null` when the store cannot be read. */
export async function getAsyncStorageData(key: string): Promise<string | null | undefined> {
  const read = () => keyValueStore.getItem(key);
  try {
    // A phone's storage fails now and then, and works again at once.
    return (await read().catch(read)) ?? undefined;
  } catch {
    return null;
  }
}

// Flags and caches are all that is kept here: losing a write must never fail the action behind it.
const dropFailure = () => undefined;

export const storeAsyncStorageData = (key: string, value: string): Promise<void> =>
  keyValueStore.setItem(key, value).catch(dropFailure);

export const removeAsyncStorageData = (key: string): Promise<void> =>
  keyValueStore.removeItem(key).catch(dropFailure);
