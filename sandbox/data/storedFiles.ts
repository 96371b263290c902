import { table } from '../kit/state';

export interface StoredFile {
  key: string;
  type: string;
  signature: string;
  /** Absent until the announced file has arrived. */
  bytes?: Buffer;
}

export const storedFiles = table<StoredFile>();
