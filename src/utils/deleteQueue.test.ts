import { addFileToDeleteQueue, processDeleteQueue } from './deleteQueue';
import { getAsyncStorageData, removeAsyncStorageData, storeAsyncStorageData } from './storageHelpers';

const mockDisk = new Set<string>();

jest.mock('expo-file-system', () => ({
  File: function File(path: string) {
    return {
      exists: mockDisk.has(path),
      delete() {
        if (path === 'locked' || !mockDisk.delete(path)) throw new Error('Cannot delete');
      },
    };
  },
}));

const stored = () => getAsyncStorageData('deleteQueue');
const queued = async () => JSON.parse((await stored()) ?? '');
const LATER = Date.now() + 3_600_000;

beforeEach(() => removeAsyncStorageData('deleteQueue'));

test('a pass deletes what is due and gets past missing and locked files', async () => {
  const times = { purged: 1, locked: 1, due: 1, undated: Number.NaN, fresh: LATER };
  for (const [path, timestamp] of Object.entries(times)) {
    if (path !== 'purged') mockDisk.add(path);
    await addFileToDeleteQueue(path, timestamp);
  }
  await addFileToDeleteQueue('fresh', 1);
  await processDeleteQueue();

  expect([...mockDisk]).toEqual(['locked', 'fresh']);
  expect(await queued()).toEqual([
    { filePath: 'locked', timestamp: 1 },
    { filePath: 'fresh', timestamp: LATER },
  ]);
});

test('a file added during a pass stays queued', async () => {
  await addFileToDeleteQueue('old', 1);
  await Promise.all([processDeleteQueue(), addFileToDeleteQueue('new', LATER)]);
  expect(await queued()).toEqual([{ filePath: 'new', timestamp: LATER }]);
});

test('an unreadable queue is left alone', async () => {
  await storeAsyncStorageData('deleteQueue', '[{');
  await Promise.all([processDeleteQueue(), addFileToDeleteQueue('new', LATER)]);
  expect(await stored()).toBe('[{');
});
