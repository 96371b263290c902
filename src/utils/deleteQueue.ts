import { files } from '@/platform/files';
import { serverNow } from './serverTime';
import { getAsyncStorageData, storeAsyncStorageData } from './storageHelpers';

const KEY = 'deleteQueue';

interface DeleteQueueEntry {
  filePath: string;
  /** Epoch milliseconds from which the file may go. Null, which an unreadable date is stored as, means now. */
  timestamp?: number | null;
}

type Queue = DeleteQueueEntry[];

let lastChange = Promise.resolve();

/** Changes take turns, so that a file added during a pass is not overwritten by that pass. */
function changeQueue(change: (queue: Queue) => Queue | Promise<Queue>) {
  lastChange = lastChange
    .then(async () => {
      const stored = await getAsyncStorageData(KEY);
      if (stored === null) return;
      const queue: unknown = JSON.parse(stored || '[]');
      if (Array.isArray(queue)) await storeAsyncStorageData(KEY, JSON.stringify(await change(queue)));
    })
    // Tidying the cache is never worth failing a screen.
    .catch(() => undefined);
  return lastChange;
}

/** A file that is queued already keeps its first time. */
export const addFileToDeleteQueue = (filePath: string, timestamp: number) =>
  changeQueue((queue) =>
    queue.some((entry) => entry.filePath === filePath) ? queue : [...queue, { filePath, timestamp }],
  );

const remove = (filePath: string) =>
  files.remove(filePath).then(
    () => true,
    () => false,
  );

/** Deletes the files that are due. One that resists stays queued for the next pass. */
export const processDeleteQueue = () =>
  changeQueue(async (queue) => {
    const now = serverNow();
    const kept: Queue = [];
    for (const entry of queue) {
      const isDue = entry.timestamp !== undefined && (entry.timestamp ?? 0) <= now;
      if (!isDue || !(await remove(entry.filePath))) kept.push(entry);
    }
    return kept;
  });
