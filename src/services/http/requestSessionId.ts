import { getAsyncStorageData, removeAsyncStorageData, storeAsyncStorageData } from '@/utils/storageHelpers';

const KEY = 'TAVRINE_GUID';

/** A version-4 UUID. It labels a signed-in period for analytics and is no secret. */
function makeSessionId() {
  let counter = Date.now() + performance.now();
  return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
    const digit = Math.floor((counter + Math.random() * 16) % 16);
    counter = Math.floor(counter / 16);
    return (place === 'x' ? digit : (digit & 3) | 8).toString(16);
  });
}

// The first requests after a sign-in start together; taking turns gives them all the same id.
let turn: Promise<unknown> = Promise.resolve();

function inTurn<Result>(step: () => Promise<Result>) {
  const result = turn.then(step);
  turn = result;
  return result;
}

export const obtainSessionId = () =>
  inTurn(async () => {
    const stored = await getAsyncStorageData(KEY);
    if (stored) return { id: stored, isNew: false };
    const id = makeSessionId();
    await storeAsyncStorageData(KEY, id);
    return { id, isNew: true };
  });

export const dropSessionId = () =>
  inTurn(async () => {
    if (await getAsyncStorageData(KEY)) await removeAsyncStorageData(KEY);
  });
